import { Text } from "react-native";

import { PLAYS, type Play } from "@/content/culture/plays";
import { Card } from "@/ui/Card";
import { SupportText } from "@/ui/SupportText";

import { cardText, CulturePage } from "./CulturePage";

export function TeatroScreen() {
  return (
    <CulturePage picture="masks" title="Obras teatrales más famosas de España">
      {PLAYS.map((play) => (
        <PlayCard key={play.titulo} {...play} />
      ))}
    </CulturePage>
  );
}

function PlayCard({ titulo, tituloAr, autor, autorAr, descripcion, descripcionAr }: Play) {
  return (
    <Card>
      <Text style={cardText.name}>{titulo}</Text>
      {tituloAr ? <SupportText text={tituloAr} lang="ar" align="center" style={cardText.nameAr} /> : null}
      <Text style={cardText.line}>{`Autor: ${autor}`}</Text>
      {autorAr ? <SupportText text={`المؤلف: ${autorAr}`} lang="ar" align="center" /> : null}
      <Text style={cardText.line}>{descripcion}</Text>
      {descripcionAr ? <SupportText text={descripcionAr} lang="ar" align="center" /> : null}
    </Card>
  );
}
