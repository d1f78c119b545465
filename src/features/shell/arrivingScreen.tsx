import { useEffect, useState, type ComponentType } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { GREY, INK } from "@/ui/colors";
import { LoadingView } from "@/ui/LoadingView";
import { useGoBack } from "@/ui/useGoBack";

type Route = { default: ComponentType<object> };

/** Stands for a screen while its code is on its way, and offers another try when it does not come. */
export function arrivingScreen(load: () => Route | Promise<Route>, loadAgain: () => Promise<Route>) {
  return function ArrivingScreen(props: object) {
    const [route, setRoute] = useState<Route | "loading" | "failed">("loading");

    useEffect(() => {
      Promise.resolve(load()).then(setRoute, () => setRoute("failed"));
    }, []);

    if (route === "loading") return <LoadingView />;
    if (route === "failed") {
      const retry = () => {
        setRoute("loading");
        loadAgain().then(setRoute, () => setRoute("failed"));
      };
      return <MissingScreen onRetry={retry} />;
    }
    return <route.default {...props} />;
  };
}

function MissingScreen({ onRetry }: { onRetry: () => void }) {
  const insets = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <BackArrow onPress={goBack} />
      <View role="alert" style={styles.content}>
        <Text style={styles.title}>No hay conexión a internet</Text>
        <Text style={[styles.title, styles.arabic]}>لا يوجد اتصال بالإنترنت</Text>
        <Text style={styles.line}>Pas de connexion à Internet</Text>
        <Text style={styles.line}>No internet connection</Text>
        <View style={styles.button}>
          <ActionButton text="Reintentar" arabic="إعادة المحاولة" onPress={onRetry} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#fff" },
  content: { flex: 1, justifyContent: "center", gap: 8, padding: 24, paddingBottom: 72 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: "700", color: INK, textAlign: "center" },
  arabic: { writingDirection: "rtl" },
  line: { fontSize: 16, lineHeight: 24, color: GREY, textAlign: "center" },
  button: { width: "100%", maxWidth: 360, alignSelf: "center", marginTop: 16 },
});
