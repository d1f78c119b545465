import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";

import { SchoolLocaleProvider } from "./SchoolLocaleProvider";
import { UserProgressProvider } from "./UserProgressProvider";
import { UserProvider } from "./UserProvider";

/** App-wide state, outermost first: each provider may use those above it. */
export function AppProviders({ children }: PropsWithChildren) {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <UserProvider>
        <UserProgressProvider>
          <SchoolLocaleProvider>{children}</SchoolLocaleProvider>
        </UserProgressProvider>
      </UserProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
