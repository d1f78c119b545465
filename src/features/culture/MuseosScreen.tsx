import { Image, StyleSheet, Text } from "react-native";

import { MUSEUMS, type Museum } from "@/content/culture/museums";
import { Card } from "@/ui/Card";
import { RADIUS } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { cardText, CulturePage } from "./CulturePage";

export function MuseosScreen() {
  return (
    <CulturePage picture="classicalBuilding" title="Museos más famosos de España" titleAr="أشهر المتاحف في إسبانيا">
      {MUSEUMS.map((museum) => (
        <MuseumCard key={museum.nombre} {...museum} />
      ))}
    </CulturePage>
  );
}

function MuseumCard({ nombre, nombreAr, ciudad, ciudadAr, descripcion, descripcionAr, imagen }: Museum) {
  return (
    <Card>
      {imagen ? <Image source={imagen} aria-label={nombre} resizeMode="cover" style={styles.photo} /> : null}
      <Text style={cardText.name}>{nombre}</Text>
      <SupportText text={nombreAr} lang="ar" align="center" style={cardText.nameAr} />
      <Text style={cardText.line}>{`Ciudad: ${ciudad}`}</Text>
      <SupportText text={`المدينة: ${ciudadAr}`} lang="ar" align="center" />
      <Text style={cardText.line}>{descripcion}</Text>
      <SupportText text={descripcionAr} lang="ar" align="center" />
    </Card>
  );
}

const styles = StyleSheet.create({ photo: { width: "100%", height: 160, borderRadius: RADIUS.medium } });
