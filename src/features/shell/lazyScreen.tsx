import { useEffect, useState, type ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { BackArrow } from "@/ui/BackArrow";
import { FailedView } from "@/ui/FailedView";
import { LoadingView } from "@/ui/LoadingView";
import { useGoBack } from "@/ui/useGoBack";
import { WAIT_MS } from "@/waiting";

type Route = { default: ComponentType<object> };

/** Stands for a screen while its code is on its way, and offers another try when it does not come, or not yet. */
export function lazyScreen(load: () => Route | Promise<Route>, loadAgain: () => Promise<Route>) {
  return function LazyScreen(props: object) {
    const [route, setRoute] = useState<Route | "loading" | "failed">("loading");

    // What an earlier try still brings is welcome; its failure no longer counts.
    const fail = () => setRoute((now) => (now === "loading" ? "failed" : now));

    useEffect(() => {
      Promise.resolve(load()).then(setRoute, fail);
    }, []);

    useEffect(() => {
      if (route !== "loading") return;
      const timer = setTimeout(fail, WAIT_MS.screen);
      return () => clearTimeout(timer);
    }, [route]);

    if (route === "loading") return <LoadingView />;
    if (route === "failed") {
      const retry = () => {
        setRoute("loading");
        loadAgain().then(setRoute, fail);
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
      <FailedView onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#fff" },
});
