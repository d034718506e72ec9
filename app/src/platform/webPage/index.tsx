import { useTheme } from "common/views";
import type { WebPageProps } from "core";
import { Modal, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WebView } from "react-native-webview";
import { KeyboardSpace } from "ui";

/** The window of a modal reaches beneath the bars of the system and the keyboard, its page doesn't. */
export function MobileWebPage({ url, script, onAddressChange, onMessage, onRequestClose }: WebPageProps) {
  const { palette } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal animationType="slide" presentationStyle="pageSheet" onRequestClose={onRequestClose}>
      <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom, backgroundColor: palette.background }}>
        <WebView
          source={{ uri: url }}
          // Else it would know the user of the last time.
          incognito
          setSupportMultipleWindows={false}
          allowsBackForwardNavigationGestures={false}
          bounces={false}
          injectedJavaScript={script}
          // The system's own page says in the user's language what is wrong.
          renderError={() => <></>}
          // Android may end the page's process while the user is in another app. What is left is blank.
          onRenderProcessGone={onRequestClose}
          onNavigationStateChange={(page) => onAddressChange(page.url)}
          onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
        />
        <KeyboardSpace below={bottom} />
      </View>
    </Modal>
  );
}
