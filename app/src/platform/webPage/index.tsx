import type { WebPageProps } from "core";
import { Modal } from "react-native";
import { WebView } from "react-native-webview";

export function MobileWebPage({ url, script, onAddressChange, onMessage, onRequestClose }: WebPageProps) {
  return (
    <Modal animationType="slide" presentationStyle="pageSheet" onRequestClose={onRequestClose}>
      <WebView
        source={{ uri: url }}
        // Else it would know the user of the last time.
        incognito
        originWhitelist={["*"]}
        setSupportMultipleWindows={false}
        allowsBackForwardNavigationGestures={false}
        bounces={false}
        injectedJavaScript={script}
        onNavigationStateChange={(page) => onAddressChange(page.url)}
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      />
    </Modal>
  );
}
