import { QR } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { View } from "react-native";
import { SvgXml } from "react-native-svg";
import { useInitialFocus } from "../Heading";

/**
 * Shows a text as a QR code. It fills its parent, which has to provide a light background. On phones, screen readers
 * start here in dialogs without a heading.
 */
export const Qr = observer(function Qr({ text }: { text: string }) {
  const strings = useStrings();
  const xml = useMemo(() => QR(text), [text]);
  return (
    <View
      ref={useInitialFocus()}
      accessible
      accessibilityRole="image"
      accessibilityLabel={strings["showQr.screenTitle"]}
      style={{ width: "100%", height: "100%" }}
    >
      <SvgXml xml={xml} width="100%" height="100%" fill="black" />
    </View>
  );
});
