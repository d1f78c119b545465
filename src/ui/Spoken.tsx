import { StyleSheet, Text, View } from "react-native";

/** What colours tell the eye, for the ear. It is there before its text, as screen readers want it. */
export const Spoken = ({ text }: { text?: string }) => (
  <View role="status" aria-live="polite" style={styles.unseen}>
    {text ? <Text style={styles.line}>{text}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  // Not transparent: the phone's reader skips what nobody could see.
  unseen: { position: "absolute", width: 1, height: 1, overflow: "hidden" },
  line: { width: 200 },
});
