import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { GREY, INK } from "@/ui/colors";
import { TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { AccountButtons } from "./AccountButtons";
import { NewsSection } from "./NewsSection";
import { PrayerTimesStrip } from "./prayerTimes/PrayerTimesStrip";
import { PromoA1Banner } from "./PromoA1Banner";
import { UpdateBanner } from "./UpdateBanner";

export function HomeHeader() {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: insets.top + 12 }]}>
      <View style={styles.content}>
        <View style={styles.top}>
          <View>
            <Text role="heading" aria-level={1} style={styles.welcome}>
              ¡Bienvenido!
            </Text>
            <SupportText text="مرحباً!" lang="ar" style={styles.welcomeArabic} />
          </View>
          <AccountButtons />
        </View>
        <UpdateBanner />
        <PromoA1Banner />
        <PrayerTimesStrip />
        <NewsSection />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    paddingHorizontal: 20,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: "#e3e6e8",
    backgroundColor: "#fff",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.06)",
  },
  content: { width: "100%", maxWidth: 680, alignSelf: "center", gap: 8 },
  // With large letters the account goes below the welcome.
  top: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "space-between", gap: 12 },
  welcome: { ...TEXT.heading, fontWeight: "700", color: INK },
  welcomeArabic: { ...TEXT.large, color: GREY, textAlign: "right" },
});
