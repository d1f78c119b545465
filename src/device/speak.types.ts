export type SpeakOptions = {
  /** Language tag of the voice, "es-ES" or "ar-SA". */
  language?: string;
  pitch?: number;
  rate?: number;
  volume?: number;
  /** Waits for its turn instead of silencing the text being spoken. */
  queued?: boolean;
  onStart?: () => void;
  /** Called once, however the utterance ends; "stopped" when it was silenced or another text took its place. */
  onOver?: (how: "done" | "stopped" | "error") => void;
};

export type Voice = { identifier: string; language: string; quality: string };

/** The app has one voice: a new text silences the one being spoken, unless it is queued. */
export type Speak = (text: string, options?: SpeakOptions) => Promise<void>;
export type StopSpeaking = () => Promise<void>;
