import { useTheme } from "common/views";
import type { WebPageProps } from "core";
import { Modal, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WebView } from "react-native-webview";
import { KeyboardSpacer } from "ui";

/** Shows a web page in a modal. The modal extends under the system bars and the keyboard, but the page doesn't. */
export function MobileWebPage({ url, script, onAddressChange, onMessage, onRequestClose }: WebPageProps) {
  const { palette } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal animationType="slide" presentationStyle="pageSheet" onRequestClose={onRequestClose}>
      <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom, backgroundColor: palette.background }}>
        <WebView
          source={{ uri: url }}
          // Don't keep cookies. Otherwise, the page would remember the previous user.
          incognito
          setSupportMultipleWindows={false}
          allowsBackForwardNavigationGestures={false}
          bounces={false}
          injectedJavaScript={script}
          // Render nothing on top of the system's own error page, which explains the problem in the user's language.
          renderError={() => <></>}
          // Android may end the page's process while the user is in another app. Close the page, because only a blank
          // area is left.
          onRenderProcessGone={onRequestClose}
          onNavigationStateChange={(page) => onAddressChange(page.url)}
          onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
        />
        <KeyboardSpacer below={bottom} />
      </View>
    </Modal>
  );
}
