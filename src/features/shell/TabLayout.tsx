import { Tabs } from "expo-router";

import { InertWhenLeft } from "@/ui/InertWhenLeft";

import { NoticeListener } from "./NoticeListener";
import { withoutRepeats } from "./tabHistory";

/** The main screens and their names. No bar shows them: each is reached by its own button. */
const TITLES = {
  index: "Inicio",
  SchoolScreen: "Escuela Virtual",
  SchoolScreenFR: "École virtuelle",
  SchoolScreenEN: "Virtual School",
  DiccionarioScreen: "Diccionario",
  VocabularioScreen: "Vocabulario",
  AsesoriaScreen: "Asesoría",
  ArraigosScreen: "Arraigos",
  JuegosDeTareasScreen: "Juegos",
  SituacionesScreen: "Situaciones",
  GramaticaScreen: "Gramática",
  CuentosPopularesScreen: "Cuentos",
  DiplomaGeneradoScreen: "Diploma",
  ForumScreen: "Foro",
  ChatScreen: "Chat",
  PrivateChatScreen: "Chat Privado",
  PrivateChatsScreen: "Mensajes Privados",
  DialogosLiveScreen: "Dialogos Live",
};

const noBar = () => null;

export function TabLayout() {
  return (
    <>
      <NoticeListener />
      <Tabs
        backBehavior="fullHistory"
        UNSTABLE_router={withoutRepeats}
        tabBar={noBar}
        screenLayout={({ children }) => <InertWhenLeft>{children}</InertWhenLeft>}
        screenOptions={{ headerShown: false }}
      >
        {Object.entries(TITLES).map(([name, title]) => (
          <Tabs.Screen key={name} name={name} options={{ title }} />
        ))}
      </Tabs>
    </>
  );
}
