type GoogleTokens = { idToken: string | null; accessToken?: string };

export type GoogleSignIn = {
  /** Lets the person choose an account; null when they think better of it. */
  signIn: () => Promise<GoogleTokens | null>;
  signOut: () => Promise<void>;
  /** What the codes of its failures mean. */
  reasons: Record<string, "cancelled" | "inProgress" | "noPlayServices">;
};
