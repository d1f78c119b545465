import { Image, StyleSheet, Text, View, type ImageSourcePropType } from "react-native";

import { BLUE, INK } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { RADIUS, TEXT } from "@/ui/scale";

type Props = {
  icon?: ImageSourcePropType;
  image?: ImageSourcePropType;
  title?: string;
  description?: string;
  activity?: string;
};

export function UnidadCard({ icon, image, title, description, activity }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        {icon ? <Image source={icon} style={styles.icon} resizeMode="contain" /> : null}
        <Text style={styles.title}>{title}</Text>
      </View>
      {image ? <Image source={image} style={styles.image} resizeMode="contain" /> : null}
      <Text style={styles.description}>{description}</Text>
      <View style={styles.activity}>
        <Text style={styles.heading}>Ejemplo de actividad:</Text>
        <Text style={styles.text}>{activity}</Text>
      </View>
    </View>
  );
}

export function UnidadCardScreen() {
  return (
    <Page>
      <UnidadCard />
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {
    width: "92%",
    alignSelf: "center",
    alignItems: "center",
    gap: 12,
    padding: 16,
    borderRadius: RADIUS.large,
    backgroundColor: "#f5f5f5",
  },
  header: { flexDirection: "row", alignItems: "center", gap: 12 },
  icon: { width: 44, height: 44 },
  title: { ...TEXT.heading, flexShrink: 1, fontWeight: "700", color: BLUE },
  image: { width: 180, height: 120 },
  description: { ...TEXT.body, textAlign: "center", color: INK },
  activity: { alignSelf: "stretch", padding: 12, borderRadius: RADIUS.medium, backgroundColor: "#e3f2fd" },
  heading: { ...TEXT.body, fontWeight: "700", color: INK },
  text: { ...TEXT.body, color: INK },
});
