import { useEffect, useId, useRef, useState, useSyncExternalStore } from "react";
import { Modal, Pressable, StyleSheet, Text, View } from "react-native";

import { GREEN, GREY, INK, PALE_GREEN, RED } from "@/ui/colors";
import { isRightToLeft } from "@/ui/direction";

import type { AlertButton, AlertOptions, ShowAlert } from "./alerts.types";

export type { AlertButton, AlertOptions } from "./alerts.types";

type OpenAlert = {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  cancelable: boolean;
};

let open: OpenAlert[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function replaceOpen(next: OpenAlert[]) {
  open = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const { cancelable = true }: AlertOptions = options ?? {};
  lastId += 1;
  replaceOpen([
    ...open,
    { id: lastId, title, message, cancelable, buttons: buttons?.length ? buttons : [{ text: "OK" }] },
  ]);
};

function close(alert: OpenAlert, button?: AlertButton) {
  if (!open.includes(alert)) return;
  replaceOpen(open.filter((other) => other !== alert));
  button?.onPress?.();
}

/** Draws every open alert, the newest on top. Mounted once, at the root. */
export function AlertHost() {
  const alerts = useSyncExternalStore(subscribe, () => open);
  return alerts.map((alert) => <AlertDialog key={alert.id} alert={alert} />);
}

function AlertDialog({ alert }: { alert: OpenAlert }) {
  const titleId = useId();
  const box = useRef<View>(null);
  // As on the phone, a tap beside the alert answers nothing. One right after it came was meant for what stood there before.
  const [openedAt] = useState(() => performance.now());
  const dismiss = () => {
    if (alert.cancelable && performance.now() - openedAt > 300) close(alert);
  };
  useEffect(() => {
    const element = box.current as unknown as HTMLElement | null;
    element?.querySelector<HTMLElement>('[role="button"]')?.focus();
  }, []);

  return (
    <Modal transparent visible onRequestClose={dismiss}>
      <View style={styles.backdrop}>
        <Pressable style={StyleSheet.absoluteFill} onPress={dismiss} focusable={false} accessible={false} aria-hidden />
        <View ref={box} role="alertdialog" aria-modal aria-labelledby={titleId} style={styles.box}>
          <View id={titleId}>
            <Lines text={alert.title || alert.message || ""} style={styles.title} />
          </View>
          {alert.title && alert.message ? (
            <View style={styles.messages}>
              <Lines text={alert.message} style={styles.message} />
            </View>
          ) : null}
          <View style={styles.buttons}>
            {alert.buttons.map((button, index) => (
              <Pressable
                key={index}
                role="button"
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
                onPress={() => close(alert, button)}
              >
                <Text style={[styles.buttonText, button.style && styles[button.style]]}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

function Lines({ text, style }: { text: string; style: object }) {
  return text.split("\n").map((line, index) => (
    <Text key={index} style={[style, isRightToLeft(line) && styles.rightToLeft]}>
      {line || " "}
    </Text>
  ));
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 24,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  box: {
    width: "100%",
    maxWidth: 360,
    maxHeight: "90%",
    overflow: "scroll",
    padding: 20,
    borderRadius: 16,
    backgroundColor: "#fff",
  },
  title: { fontSize: 18, fontWeight: "700", color: INK, lineHeight: 26 },
  messages: { marginTop: 10 },
  message: { fontSize: 16, color: INK, lineHeight: 24 },
  rightToLeft: { writingDirection: "rtl", textAlign: "right" },
  buttons: { marginTop: 16, gap: 4 },
  button: {
    minHeight: 48,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: PALE_GREEN,
  },
  pressed: { backgroundColor: "#dfe9e2" },
  // One direction for all: a label in three languages breaks between them, not inside.
  buttonText: { fontSize: 16, fontWeight: "600", color: GREEN, textAlign: "center", writingDirection: "ltr" },
  default: {},
  cancel: { color: GREY },
  destructive: { color: RED },
});
