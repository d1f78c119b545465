import type { PropsWithChildren } from "react";
import { KeyboardAvoidingView, StyleSheet } from "react-native";

import { BLUE } from "@/ui/colors";
import { gradient } from "@/ui/gradient";
import { Page } from "@/ui/Page";
import { ScreenHeader } from "@/ui/ScreenHeader";

export const ORANGE = "#b45309";

export function TrialPage({ title, onBack, children }: PropsWithChildren<{ title: string; onBack: () => void }>) {
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.background}>
      <Page
        background="transparent"
        header={<ScreenHeader title={title} color="transparent" onBack={onBack} />}
        contentStyle={styles.page}
      >
        {children}
      </Page>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: BLUE, ...gradient([BLUE, "#0d3c78"]) },
  page: { maxWidth: 480, gap: 14 },
});
