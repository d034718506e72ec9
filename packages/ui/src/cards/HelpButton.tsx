import { TouchableOpacity, useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { HelpSvg } from "../icons";

/** A question mark at the end of a card's header. Use it to open an explanation of the card. */
export const HelpButton = observer(function HelpButton(props: { testID?: string; onPress: () => void }) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      {...props}
      accessibilityLabel={strings["2fa.tooltip"]}
      hitSlop={10}
      style={{ marginLeft: "auto", paddingLeft: 10 }}
    >
      <HelpSvg color={palette.uiMain} />
    </TouchableOpacity>
  );
});
