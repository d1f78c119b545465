import { useLocalSearchParams, useRouter, type Href } from "expo-router";
import CircleUser from "icons/circle-user-round";
import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { readMember } from "@/engines/community/groupChat";
import { ActionButton } from "@/ui/ActionButton";
import { INK } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { STEP, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { useLoaded } from "@/ui/useLoaded";

import { Avatar } from "./Avatar";
import { EmptyList } from "./EmptyList";
import { ListPage } from "./ListPage";
import { Waiting } from "./LiveView";
import { inAppPath, publicName } from "./publicProfile";

/** Another learner as the community sees her: a picture and a name, and nothing else. */
export function PublicProfileScreen() {
  const { userId, returnTo } = useLocalSearchParams<{ userId?: string; returnTo?: string | string[] }>();
  const router = useRouter();
  const load = () =>
    readMember(userId!).catch((error) => {
      console.warn("Get user profile error:", error);
      throw error;
    });
  const { data: member, isLoading } = useLoaded(["member", userId], load, { enabled: !!userId });
  useEffect(() => {
    if (!userId) showAlert("Perfil no disponible", "No se proporcionó un identificador de usuario.");
  }, [userId]);

  function handleBack() {
    if (router.canGoBack()) router.back();
    else router.replace(inAppPath(returnTo) as Href);
  }

  const header = <ScreenHeader title="Perfil" onBack={handleBack} />;
  if (isLoading) {
    return (
      <ListPage header={header}>
        <Waiting text="Cargando perfil..." />
      </ListPage>
    );
  }
  if (!member) {
    return (
      <View style={styles.missing}>
        <EmptyList icon={CircleUser} title="Perfil no disponible" />
        <ActionButton text="Volver" onPress={handleBack} />
      </View>
    );
  }
  return (
    <Page header={header} contentStyle={styles.profile}>
      <Avatar photo={member.photoURL} size={140} />
      <Text style={styles.name}>{publicName(member)}</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  missing: { flex: 1, justifyContent: "center", padding: 6 * STEP, backgroundColor: "#fff" },
  profile: { alignItems: "center", gap: 5 * STEP, paddingTop: 10 * STEP },
  name: { ...TEXT.title, fontWeight: "700", color: INK, textAlign: "center" },
});
