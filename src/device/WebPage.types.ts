import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type WebPageHandle = {
  run: (script: string) => void;
};

export type WebPageProps = {
  /** The whole page as one text, written by the app itself. A new text loads a new page. */
  html: string;
  /** What the page is, for those who do not see it. */
  title: string;
  /** Texts that the page sends with `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void;
  onError?: (event: unknown) => void;
  /** The page was lost with all that happened in it, and is about to open again. */
  onRenew?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebPageHandle>;
};
