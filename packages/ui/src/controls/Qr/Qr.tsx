import { QR } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { View } from "react-native";
import { SvgXml } from "react-native-svg";
import { useInitialFocus } from "../Heading";

/**
 * A text as a QR code that fills its parent, which gives it a light ground. Some dialogs have no heading: there screen
 * readers begin with it.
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
