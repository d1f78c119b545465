import Globe from "icons/globe";
import Mail from "icons/mail";
import Phone from "icons/phone";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

import { NGO_LIST, type NgoEntry } from "@/content/help/ngos";
import { BackArrow } from "@/ui/BackArrow";
import { Card } from "@/ui/Card";
import { BLUE, GREEN, INK, PALE_GREEN } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { STEP, TARGET, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { useGoBack } from "@/ui/useGoBack";

import { BilingualLine, LinkLine } from "./GuideText";

export function AyudasONGScreen() {
  const goBack = useGoBack("/(tabs)/AprendeGestionarPapelesScreen");
  return (
    <Page background={PALE_GREEN} contentStyle={styles.content}>
      <BackArrow labelled onPress={goBack} />
      <View>
        <Text role="heading" aria-level={1} style={styles.title}>
          Organizaciones de ayuda a inmigrantes
        </Text>
        <SupportText text="منظمات لمساعدة المهاجرين" lang="ar" style={styles.titleAr} />
      </View>
      {NGO_LIST.map((ngo) => (
        <NgoCard key={ngo.name} ngo={ngo} />
      ))}
    </Page>
  );
}

function NgoCard({ ngo: { name, arabic, desc, descAr, web, email, phone } }: { ngo: NgoEntry }) {
  return (
    <Card>
      <View>
        <Text role="heading" aria-level={2} style={styles.name}>
          {name}
        </Text>
        <SupportText text={arabic} lang="ar" style={styles.arabic} />
      </View>
      <BilingualLine text={{ es: desc, ar: descAr }} />
      <View>
        <Row icon={Globe}>
          <LinkLine address={web} />
        </Row>
        {email ? (
          <Row icon={Mail}>
            <Text style={styles.text}>{email}</Text>
          </Row>
        ) : null}
        {phone ? (
          <Row icon={Phone}>
            <Text style={styles.text}>{phone}</Text>
          </Row>
        ) : null}
      </View>
    </Card>
  );
}

function Row({ icon, children }: { icon: IconDrawing; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Icon of={icon} size={20} color={GREEN} />
      <View style={styles.grow}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 4 * STEP },
  title: { ...TEXT.title, fontWeight: "700", color: INK },
  titleAr: { ...TEXT.large, fontWeight: "600" },
  name: { ...TEXT.large, fontWeight: "700", color: BLUE },
  arabic: { ...TEXT.body, fontWeight: "600" },
  row: { minHeight: TARGET, flexDirection: "row", alignItems: "center", gap: 3 * STEP },
  grow: { flex: 1, minWidth: 0 },
  text: { ...TEXT.body, color: INK },
});
