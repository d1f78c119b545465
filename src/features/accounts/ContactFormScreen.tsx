import FileText from "icons/file-text";
import Globe from "icons/globe";
import Mail from "icons/mail";
import MessageCircle from "icons/message-circle";
import Phone from "icons/phone";
import Person from "icons/user-round";
import { useState } from "react";
import { KeyboardAvoidingView, StyleSheet, Text, View, type TextStyle } from "react-native";

import type { Translated } from "@/content/translated";
import { showAlert } from "@/device/alerts";
import { openMail } from "@/device/links";
import { CONTACT_EMAILS, CONTACT_PHONE_DISPLAY, CONTACT_WEBSITE_DISPLAY } from "@/session/contact";
import { ActionButton } from "@/ui/ActionButton";
import { BilingualText } from "@/ui/BilingualText";
import { Card } from "@/ui/Card";
import { INK } from "@/ui/colors";
import { DARK_GROUND } from "@/ui/gradient";
import { Icon } from "@/ui/Icon";
import { EMAIL_INPUT, IconField } from "@/ui/IconField";
import { Page } from "@/ui/Page";
import { RADIUS, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { useBusy } from "@/ui/useBusy";
import { useGoBack } from "@/ui/useGoBack";

const CONTACT_ROWS = [
  { icon: Globe, text: CONTACT_WEBSITE_DISPLAY },
  { icon: Mail, text: CONTACT_EMAILS[0] },
  { icon: Mail, text: CONTACT_EMAILS[1] },
  { icon: Phone, text: CONTACT_PHONE_DISPLAY },
];

const EMPTY_FORM = { name: "", email: "", phone: "", subject: "", message: "" };

const FIELDS = [
  { name: "name", placeholder: "Nombre completo *", icon: Person },
  { name: "email", placeholder: "Correo electrónico *", icon: Mail, ...EMAIL_INPUT },
  { name: "phone", placeholder: "Teléfono (opcional)", icon: Phone, keyboardType: "phone-pad" },
  { name: "subject", placeholder: "Asunto *", icon: FileText },
  { name: "message", placeholder: "Tu mensaje *", icon: MessageCircle, multiline: true, numberOfLines: 6 },
] as const;

export function ContactFormScreen() {
  const goBack = useGoBack();
  const [form, setForm] = useState(EMPTY_FORM);
  const [sending, whileSending] = useBusy();

  async function handleSubmit() {
    const { name, email, phone, subject, message } = form;
    if (!name || !email || !subject || !message) {
      return showAlert("Error", "Por favor completa todos los campos obligatorios");
    }
    if (!email.includes("@")) return showAlert("Error", "Por favor ingresa un email válido");
    const signature = [name, email, phone].filter(Boolean).join("\n");
    if (!(await openMail({ to: CONTACT_EMAILS[0], subject, body: `${message}\n\n${signature}` }))) {
      return showAlert("Error", "Ocurrió un error al enviar el mensaje. Intenta de nuevo.");
    }
    showAlert(
      "Tu mensaje está preparado",
      `Tu programa de correo se abre con el mensaje escrito. Pulsa allí «Enviar» y te responderemos pronto. Si no se abre, escríbenos a ${CONTACT_EMAILS[0]}.`,
      [
        {
          text: "OK",
          onPress: () => {
            setForm(EMPTY_FORM);
            goBack();
          },
        },
      ],
    );
  }

  return (
    <KeyboardAvoidingView behavior="height" style={styles.background}>
      <Page
        background="transparent"
        header={
          <ScreenHeader
            title="Formulario de Contacto"
            support="نموذج الاتصال"
            lang="ar"
            color="transparent"
            onBack={goBack}
          />
        }
        contentStyle={styles.page}
      >
        <View style={styles.panel}>
          <SectionTitle text={{ es: "Información de Contacto", ar: "معلومات الاتصال" }} style={styles.panelTitle} />
          {CONTACT_ROWS.map(({ icon, text }) => (
            <View key={text} style={styles.row}>
              <Icon of={icon} size={20} color="#fff" />
              <Text style={styles.rowText}>{text}</Text>
            </View>
          ))}
        </View>
        <Card>
          <SectionTitle text={{ es: "Envíanos tu mensaje", ar: "أرسل لنا رسالتك" }} />
          {FIELDS.map(({ name, ...input }) => (
            <IconField
              key={name}
              {...input}
              value={form[name]}
              onChangeText={(text) => setForm((current) => ({ ...current, [name]: text }))}
            />
          ))}
          <ActionButton
            text={sending ? "Enviando..." : "Enviar Mensaje"}
            disabled={sending}
            onPress={() => whileSending(handleSubmit)}
          />
        </Card>
      </Page>
    </KeyboardAvoidingView>
  );
}

function SectionTitle({ text, style }: { text: Translated; style?: TextStyle }) {
  return (
    <View role="heading" aria-level={2}>
      <BilingualText text={text} style={[styles.title, style]} arabicStyle={styles.arabic} />
    </View>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, ...DARK_GROUND },
  page: { maxWidth: 560, gap: 16 },
  title: { ...TEXT.large, fontWeight: "700", color: INK },
  arabic: { ...TEXT.body, fontWeight: "600" },
  panel: { gap: 12, padding: 16, borderRadius: RADIUS.large, backgroundColor: "rgba(255, 255, 255, 0.14)" },
  panelTitle: { color: "#fff" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  rowText: { ...TEXT.body, flexShrink: 1, color: "#fff" },
});
