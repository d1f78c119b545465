import type { PropsWithChildren } from "react";
import { StyleSheet, Text } from "react-native";

import { GREEN, INK, PALE_GREEN } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { ObjectPicture, type ObjectName } from "@/ui/pictures/ObjectPicture";
import { STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { BackButton } from "./BackButton";

type Props = PropsWithChildren<{ picture: ObjectName; title: string; titleAr?: string }>;

export function CulturePage({ picture, title, titleAr, children }: Props) {
  return (
    <Page background={PALE_GREEN} contentStyle={styles.page}>
      <BackButton text="⟵ Volver a Cultura General" to="/CulturaGeneralScreen" />
      <ObjectPicture of={picture} size={72} style={styles.picture} />
      <Text role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
      {titleAr ? <SupportText text={titleAr} lang="ar" align="center" style={styles.titleAr} /> : null}
      {children}
    </Page>
  );
}

export const cardText = StyleSheet.create({
  name: { ...TEXT.heading, fontWeight: "700", color: INK, textAlign: "center" },
  nameAr: { ...TEXT.large, fontWeight: "700", color: GREEN },
  line: { ...TEXT.body, color: INK, textAlign: "center" },
  text: { ...TEXT.body, color: INK },
  heading: { ...TEXT.large, fontWeight: "700", color: GREEN },
});

const styles = StyleSheet.create({
  page: { gap: 4 * STEP },
  picture: { alignSelf: "center" },
  title: { ...TEXT.title, fontWeight: "700", color: INK, textAlign: "center" },
  titleAr: { ...TEXT.heading, marginTop: -2 * STEP, fontWeight: "700", color: GREEN },
});
