import { StyleSheet } from "react-native";
import { WebView } from "react-native-webview";

import type { RemotePageProps } from "./RemotePage.types";

export function RemotePage({ address, title, onLoaded }: RemotePageProps) {
  return (
    <WebView
      aria-label={title}
      source={{ uri: address }}
      javaScriptEnabled
      domStorageEnabled
      onLoadEnd={onLoaded}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
