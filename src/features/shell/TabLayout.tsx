import { Tabs } from "expo-router";

import { NoticeListener } from "./NoticeListener";
import { replaceInHistory } from "./tabHistory";

/** Titles that a browser shows for its tab; the school's screens are reached by their own buttons. */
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
        UNSTABLE_router={replaceInHistory}
        tabBar={noBar}
        screenOptions={{ headerShown: false }}
      >
        {Object.entries(TITLES).map(([name, title]) => (
          <Tabs.Screen key={name} name={name} options={{ title }} />
        ))}
      </Tabs>
    </>
  );
}
