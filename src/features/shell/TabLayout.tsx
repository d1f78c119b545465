import { Tabs } from "expo-router";

export function TabLayout() {
  return (
    <Tabs backBehavior="fullHistory" screenOptions={{ headerShown: false, tabBarStyle: { display: "none" } }} />
  );
}
