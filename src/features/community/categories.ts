import Briefcase from "icons/briefcase";
import GraduationCap from "icons/graduation-cap";
import Heart from "icons/heart";
import MessagesSquare from "icons/messages-square";
import Plane from "icons/plane";

/** What the forum talks about. The first stands for every other key too. Each colour is read on white, and white on it. */
export const CATEGORIES = [
  { key: "general", label: "General", icon: MessagesSquare, color: "#1976d2" },
  { key: "study", label: "Estudios", icon: GraduationCap, color: "#2e7d32" },
  { key: "work", label: "Trabajo", icon: Briefcase, color: "#946000" },
  { key: "immigration", label: "Inmigración", icon: Plane, color: "#d32f2f" },
  { key: "culture", label: "Cultura", icon: Heart, color: "#c2185b" },
];

export const getCategoryInfo = (key?: string) => CATEGORIES.find((one) => one.key === key) ?? CATEGORIES[0];
