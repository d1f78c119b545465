import type { Href } from "expo-router";

import type { Member } from "@/engines/community/types";

export const publicName = ({ firstName, lastName, name }: Omit<Member, "id">): string =>
  (firstName || lastName ? `${firstName || ""} ${lastName || ""}`.trim() : name) || "Usuario";

/** Where the address says to return to, if that is a page of the app; otherwise home. */
export function inAppPath(returnTo?: string | string[]): string {
  const path = Array.isArray(returnTo) ? returnTo[0] : returnTo;
  return path && /^\/(?![/\\])[^\\\s]*$/.test(path) && !path.includes("//") ? path : "/";
}

/** A learner's page, opened from the room. */
export const profileInRoom = (userId: string): Href => ({
  pathname: "/PublicProfileScreen",
  params: { userId, returnTo: "/(tabs)/ChatScreen" },
});
