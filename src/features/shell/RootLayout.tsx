import { Stack } from "expo-router";
import * as SplashScreen from "expo-splash-screen";
import { StatusBar } from "expo-status-bar";
import { useEffect } from "react";
import { KeyboardAvoidingView, StyleSheet, useColorScheme, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { AlertHost } from "@/device/alerts";
import { useAdAfterUnit } from "@/lesson/ads/useAdAfterUnit";
import { InertWhenLeft } from "@/ui/InertWhenLeft";

import { AppProviders } from "./AppProviders";
import { InterruptedSession } from "./InterruptedSession";

SplashScreen.preventAutoHideAsync().catch(() => {});

export function RootLayout() {
  const dark = useColorScheme() === "dark";
  useAdAfterUnit();
  useEffect(() => {
    SplashScreen.hideAsync().catch(() => {});
  }, []);

  return (
    <AppProviders>
      <StatusBar style={dark ? "light" : "dark"} />
      {/* Android no longer shrinks the window for its keyboard. Once this makes room, a page scrolls its field into sight. */}
      <KeyboardAvoidingView behavior="padding" style={styles.pages}>
        <Stack
          screenOptions={{ headerShown: false }}
          screenLayout={({ route, children }) => (
            <InertWhenLeft isGroup={route.name === "(tabs)"}>{children}</InertWhenLeft>
          )}
        />
      </KeyboardAvoidingView>
      {dark ? <StatusBarGround /> : null}
      <InterruptedSession />
      <AlertHost />
    </AppProviders>
  );
}

/** Most pages are light in the dark scheme too, where the phone's clock and battery are drawn in white. */
function StatusBarGround() {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.statusBar, { height: top }]} />;
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  statusBar: { position: "absolute", top: 0, right: 0, left: 0, pointerEvents: "none", backgroundColor: "#000" },
});
