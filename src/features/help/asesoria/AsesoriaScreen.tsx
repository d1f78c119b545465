import { useNavigation, useRouter, type Href } from "expo-router";
import BriefcaseBusiness from "icons/briefcase-business";
import CalendarCheck from "icons/calendar-check";
import Circle from "icons/circle";
import CircleDot from "icons/circle-dot";
import FileCheck from "icons/file-check";
import Handshake from "icons/handshake";
import Plane from "icons/plane";
import Users from "icons/users";
import { StyleSheet, Text, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { latinDigits } from "@/engines/latinDigits";
import { findFault } from "@/engines/reachable";
import { parseJson, postJson } from "@/engines/request";
import { CONTACT_EMAILS, CONTACT_PHONE_DISPLAY, CONTACT_PHONE_INTERNATIONAL } from "@/session/contact";
import { useLearnerDraft } from "@/session/useLearnerDraft";
import { BACKEND_URL } from "@/settings";
import { BilingualText } from "@/ui/BilingualText";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Door } from "@/ui/Door";
import { FormField } from "@/ui/FormField";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { EMAIL_INPUT } from "@/ui/IconField";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { SupportText } from "@/ui/SupportText";
import { useBusy } from "@/ui/useBusy";
import { useGoBack } from "@/ui/useGoBack";

import { SectionHeading } from "../SectionHeading";
import { SendButton } from "../SendButton";
import { typedDate } from "./typedDate";

type Pair = { es: string; ar: string };

const SERVICES: { icon: IconDrawing; title: Pair; text: Pair }[] = [
  {
    icon: Plane,
    title: { es: "Asesoría en Extranjería", ar: "استشارات الجوازات والإقامة" },
    text: {
      es: "Orientación sobre trámites de residencia, nacionalidad, arraigo y más.",
      ar: "توجيه بخصوص إجراءات الإقامة والجذور والجنسية والمزيد",
    },
  },
  {
    icon: FileCheck,
    title: { es: "Revisión de Documentación", ar: "مراجعة الوثائق" },
    text: {
      es: "Verificamos que toda tu documentación esté en orden.",
      ar: "نتأكد من أن جميع وثائقك في حالة جيدة",
    },
  },
  {
    icon: Handshake,
    title: { es: "Acompañamiento", ar: "مرافقة" },
    text: { es: "Te acompañamos en tus citas y trámites oficiales.", ar: "نرافقك في مواعيدك وإجراءاتك الرسمية" },
  },
  {
    icon: BriefcaseBusiness,
    title: { es: "Formación y Empleo", ar: "التدريب والتوظيف" },
    text: { es: "Te ayudamos a formarte y a encontrar un empleo.", ar: "نساعدك في التدريب والعثور على عمل" },
  },
];

const GUIDES: { title: Pair; to: Href }[] = [
  { title: { es: "Aprende a gestionar tus papeles", ar: "تعلّم إدارة أوراقك" }, to: "/AprendeGestionarPapelesScreen" },
  {
    title: { es: "Oficinas y centros de acogida por comunidad", ar: "المكاتب ومراكز الإيواء حسب المنطقة" },
    to: "/ComunidadInfoScreen",
  },
  { title: { es: "Organizaciones de ayuda", ar: "منظمات المساعدة" }, to: "/AyudasONGScreen" },
  { title: { es: "Carpeta Ciudadana", ar: "ملف المواطن" }, to: "/CarpetaCiudadanaScreen" },
  { title: { es: "Abogados de extranjería", ar: "محامو شؤون الأجانب" }, to: "/AbogadosExtranjeriaScreen" },
];

const APPOINTMENTS = [
  { type: "presencial", text: "Presencial", textAr: "حضوري" },
  { type: "telefonica", text: "Telefónica", textAr: "هاتفي" },
] as const;

type Form = {
  name: string;
  email: string;
  phone: string;
  type?: (typeof APPOINTMENTS)[number]["type"];
  date: string;
  time: string;
  notes: string;
};

const EMPTY_FORM: Form = { name: "", email: "", phone: "", date: "", time: "", notes: "" };

/** Fails with a text for the log. */
async function requestAppointment({ name, email, phone, type, date, time, notes }: Form) {
  const { ok, text } = await postJson(`${BACKEND_URL}/api/enviar-solicitud-asesoria`, {
    name,
    email,
    phone,
    appointmentType: type === "presencial" ? "Presencial" : "Telefónica",
    date,
    time,
    notes: notes || "Sin notas adicionales",
  });
  if (ok) return;
  const error = (parseJson(text) as { error?: unknown } | null | undefined)?.error;
  throw new Error(String(error || text || "Error en la solicitud"));
}

export function AsesoriaScreen() {
  const router = useRouter();
  const goBack = useGoBack();
  const navigation = useNavigation();
  const [form, setForm, forgetDraft] = useLearnerDraft("asesoria", EMPTY_FORM);
  const [busy, whileBusy] = useBusy();
  const set = (changes: Partial<Form>) => setForm((typed) => ({ ...typed, ...changes }));

  function handleSubmit() {
    const { name, email, phone, type, date, time } = form;
    if (!name || !email || !phone || !type || !date || !time) {
      showAlert("Error", "Por favor complete todos los campos obligatorios\n\nالرجاء ملء جميع الحقول الإلزامية");
      return;
    }
    const fault = findFault(form);
    if (fault) {
      showAlert("Error", fault);
      return;
    }
    void whileBusy(send);
  }

  async function send() {
    try {
      await requestAppointment(form);
      // It stays in view, but must not come back as unsent when the app opens anew.
      forgetDraft(form);
      showAlert(
        "Email Enviado / تم إرسال البريد الإلكتروني",
        "Tu solicitud de asesoría ha sido enviada correctamente. Recibirás una confirmación por email.\n\nتم إرسال طلب الاستشارة بنجاح. ستتلقى تأكيدًا عبر البريد الإلكتروني.",
        // The answer may come late, when she is elsewhere.
        [{ text: "OK / موافق", onPress: () => navigation.isFocused() && goBack() }],
      );
    } catch (error) {
      console.error("Error:", error);
      showAlert(
        "Error",
        "No se pudo enviar la solicitud. Inténtalo de nuevo más tarde.\n\nلم يتم إرسال الطلب. حاول مرة أخرى لاحقاً.",
      );
    }
  }

  return (
    <Page
      background={PALE_GREEN}
      header={
        <ScreenHeader
          title="Asesoría de Inmigración"
          support="استشارات الهجرة"
          lang="ar"
          action={
            <View style={styles.headerIcon}>
              <Icon of={Users} color="#fff" size={28} />
            </View>
          }
        />
      }
      contentStyle={styles.page}
    >
      <BilingualText
        text={{ es: "Sesiones personalizadas de asesoramiento", ar: "جلسات استشارية مخصصة" }}
        style={styles.intro}
      />
      <SectionHeading text={{ es: "Nuestros Servicios", ar: "خدماتنا" }} />
      {SERVICES.map(({ icon, title, text }) => (
        <Card key={title.es} style={styles.service}>
          <Icon of={icon} color={GREEN} size={30} />
          <View style={styles.grow}>
            <BilingualText text={title} style={styles.strong} />
            <BilingualText text={text} style={styles.text} />
          </View>
        </Card>
      ))}

      <SectionHeading text={{ es: "Guías y direcciones", ar: "أدلة وعناوين" }} />
      {GUIDES.map(({ title, to }) => (
        <Door key={title.es} title={title.es} support={title.ar} lang="ar" onPress={() => router.push(to)} />
      ))}

      <SectionHeading text={{ es: "Solicitar Cita", ar: "طلب موعد" }} />
      <Card style={styles.form}>
        <BilingualText text={{ es: "* Campos obligatorios", ar: "* الحقول الإلزامية" }} style={styles.note} />
        <FormField
          label="Nombre completo *"
          placeholder="Nombre y apellidos / الاسم الكامل"
          autoComplete="name"
          value={form.name}
          onChangeText={(name) => set({ name })}
        />
        <FormField
          label="Correo electrónico *"
          placeholder="nombre@example.org / بريدك الإلكتروني"
          {...EMAIL_INPUT}
          value={form.email}
          onChangeText={(email) => set({ email })}
        />
        <FormField
          label="Teléfono *"
          // Isolated: the Arabic word would turn the number round.
          placeholder={`\u2066${CONTACT_PHONE_INTERNATIONAL}\u2069 / رقم الهاتف`}
          keyboardType="phone-pad"
          autoComplete="tel"
          value={form.phone}
          onChangeText={(phone) => set({ phone: latinDigits(phone) })}
        />
        <View style={styles.field}>
          <Text style={styles.label}>Tipo de cita *</Text>
          <View role="radiogroup" aria-label="Tipo de cita" style={styles.pair}>
            {APPOINTMENTS.map(({ type, text, textAr }) => {
              const chosen = form.type === type;
              return (
                <Press
                  key={type}
                  role="radio"
                  aria-checked={chosen}
                  onPress={() => set({ type })}
                  style={[styles.choice, chosen && styles.chosen]}
                >
                  <Icon of={chosen ? CircleDot : Circle} color={GREEN} size={22} />
                  <View style={styles.shrink}>
                    <Text style={styles.strong}>{text}</Text>
                    <SupportText text={textAr} lang="ar" align="left" />
                  </View>
                </Press>
              );
            })}
          </View>
        </View>
        <View style={styles.pair}>
          <View style={styles.half}>
            <FormField
              label="Fecha *"
              placeholder="DD/MM/AAAA / يوم/شهر/سنة"
              inputMode="numeric"
              value={form.date}
              onChangeText={(text) => set({ date: typedDate(text, form.date) })}
            />
          </View>
          <View style={styles.half}>
            <FormField
              label="Hora *"
              placeholder="HH:MM / ساعة:دقيقة"
              value={form.time}
              onChangeText={(time) => set({ time: latinDigits(time) })}
            />
          </View>
        </View>
        <FormField
          label="Notas adicionales"
          placeholder={"Describe brevemente el motivo de tu consulta\n\nصف بإيجاز سبب استشارتك"}
          multiline
          numberOfLines={4}
          value={form.notes}
          onChangeText={(notes) => set({ notes })}
        />
        <SendButton
          sending={busy}
          text="Solicitar Cita"
          arabic="طلب موعد"
          icon={CalendarCheck}
          onPress={handleSubmit}
        />
      </Card>

      <View style={styles.footer}>
        <BilingualText
          text={{
            es: "Horario de atención: Lunes a Viernes de 9:00 a 18:00",
            ar: "ساعات العمل: من الاثنين إلى الجمعة من 9:00 إلى 18:00",
          }}
          style={styles.note}
        />
        {CONTACT_EMAILS.map((address) => (
          <Text key={address} style={styles.note}>{`Email: ${address}`}</Text>
        ))}
        <Text style={styles.note}>{`Teléfono: ${CONTACT_PHONE_DISPLAY}`}</Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 4 * STEP },
  headerIcon: { width: 48, alignItems: "center" },
  intro: { ...TEXT.large, fontWeight: "600", color: INK },
  service: { flexDirection: "row", alignItems: "center", gap: 4 * STEP },
  grow: { flex: 1, minWidth: 0, gap: STEP },
  shrink: { flexShrink: 1 },
  strong: { ...TEXT.large, fontWeight: "700", color: INK },
  text: { ...TEXT.body, color: INK },
  note: { ...TEXT.small, color: GREY },
  form: { gap: 4 * STEP },
  field: { gap: STEP },
  label: { ...TEXT.body, fontWeight: "600", color: INK },
  // Side by side where their hints have room.
  pair: { flexDirection: "row", flexWrap: "wrap", gap: 3 * STEP },
  half: { flexGrow: 1, flexBasis: 220 },
  choice: {
    flexGrow: 1,
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * STEP,
    paddingHorizontal: 3 * STEP,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
  },
  chosen: { borderColor: GREEN, backgroundColor: "#d9e8de" },
  footer: { gap: STEP, padding: 2 * STEP },
});
