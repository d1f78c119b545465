import { useNavigation, useRouter } from "expo-router";
import Person from "icons/user-round";
import { StyleSheet, Text, View } from "react-native";

import { ListPage } from "@/features/community/ListPage";
import { Waiting } from "@/features/community/LiveView";
import { useUser } from "@/session/UserProvider";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { GREEN, GREY, INK } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { TEXT } from "@/ui/scale";
import { useGoBack } from "@/ui/useGoBack";

/** Leaves nothing behind the sign-in screen to go back to. */
export function useResetToSignIn() {
  const navigation = useNavigation<{ reset: (state: object) => void }>();
  return () => navigation.reset({ index: 0, routes: [{ name: "LoginScreen" }] });
}

/** What a guest finds in place of a profile, and a learner while hers is on its way. */
export function SignUpPrompt() {
  const router = useRouter();
  const goBack = useGoBack();
  const resetToSignIn = useResetToSignIn();
  const { loading, isAuthenticated } = useUser();
  const header = <BackArrow onPress={goBack} />;
  // She is signed in, or may be: a slow connection still keeps the answer.
  if (loading || isAuthenticated) {
    return (
      <ListPage header={header}>
        <Waiting />
      </ListPage>
    );
  }
  return (
    <Page header={header} contentStyle={styles.prompt}>
      <Icon of={Person} size={96} color={GREEN} />
      <Text role="heading" style={styles.promptTitle}>
        ¿Todavía no te has registrado?
      </Text>
      <Text style={styles.promptText}>
        Crea tu cuenta para guardar tu progreso y llevar un registro de tus unidades.
      </Text>
      <View style={styles.promptButtons}>
        <ActionButton text="Registrarse" onPress={() => router.push("/RegisterScreen")} />
        <ActionButton text="Ir a la página principal" look="quiet" onPress={resetToSignIn} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  prompt: { flexGrow: 1, maxWidth: 480, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
  promptTitle: { ...TEXT.title, fontWeight: "700", color: INK, textAlign: "center" },
  promptText: { ...TEXT.body, color: GREY, textAlign: "center" },
  promptButtons: { alignSelf: "stretch", gap: 12, marginTop: 16 },
});
