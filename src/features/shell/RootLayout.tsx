import { DarkTheme, DefaultTheme, Stack, ThemeProvider } from "expo-router";
import * as SplashScreen from "expo-splash-screen";
import { StatusBar } from "expo-status-bar";
import { useEffect, useState } from "react";
import { useColorScheme } from "react-native";

import { AlertHost } from "@/device/alerts";
import { AppProviders } from "@/providers/AppProviders";
import { LoadingView } from "@/ui/LoadingView";

SplashScreen.preventAutoHideAsync().catch(() => {});

/** The app's own fonts: none, the phone's serve all four languages. */
async function loadFonts() {}

export function RootLayout() {
  const dark = useColorScheme() === "dark";
  const [ready, setReady] = useState(false);

  useEffect(() => {
    loadFonts()
      .catch((error) => console.warn("⚠️ Error cargando las fuentes:", error))
      .finally(() => {
        setReady(true);
        SplashScreen.hideAsync().catch(() => {});
      });
  }, []);

  if (!ready) return <LoadingView color={dark ? "#fff" : "#000"} background="transparent" />;

  return (
    <AppProviders>
      <ThemeProvider value={dark ? DarkTheme : DefaultTheme}>
        <StatusBar style={dark ? "light" : "dark"} />
        <Stack screenOptions={{ headerShown: false }} />
        <AlertHost />
      </ThemeProvider>
    </AppProviders>
  );
}
