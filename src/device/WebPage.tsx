import { useImperativeHandle, useRef } from "react";
import { WebView } from "react-native-webview";

import type { WebPageProps } from "./WebPage.types";

export type { WebPageHandle } from "./WebPage.types";

/** The microphone is given to secure addresses only, and a bare text has none. */
const SECURE_ADDRESS = "https://localhost/";

/** Shows one of the app's own pages, which may use the microphone once the app itself may. */
export function WebPage({ html, title, onMessage, onError, style, ref }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ run: (script) => view.current?.injectJavaScript(`${script}\n;true;`) }), []);
  return (
    <WebView
      ref={view}
      aria-label={title}
      source={{ html, baseUrl: SECURE_ADDRESS }}
      originWhitelist={["*"]}
      domStorageEnabled
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      mediaCapturePermissionGrantType="grant"
      onMessage={(event) => onMessage?.(event.nativeEvent.data)}
      onError={onError}
      style={style}
    />
  );
}
