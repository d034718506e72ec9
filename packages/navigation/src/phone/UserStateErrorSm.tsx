/*
 * Draws a rounded pill with two separate press targets: the status text, which calls
 * `onTitlePress`, and a help button beside it. Colour and text come from hooks, and the component
 * doesn't check whether there is a restriction, so the caller decides when to show it.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { useStateErrorColor, useStateErrorText } from "ui";
import { VerificationHelpButton } from "../parts";

/** Shows in the header why the user's account is restricted. */
export const UserStateErrorSm = observer(function UserStateErrorSm({
  onTitlePress,
}: {
  onTitlePress: () => void;
}) {
  const { palette, chroma } = useTheme();
  // The theme's primary colour, darkened, steps in only when the hook gives no colour.
  const backgroundColor = useStateErrorColor() ?? chroma(palette.primary).darken(0.4).hex();
  return (
    <Pill style={{ backgroundColor }}>
      <StatusButton activeOpacity={0.8} onPress={onTitlePress}>
        <Status testID="main_KYC_status" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
          {useStateErrorText()}
        </Status>
      </StatusButton>
      <VerificationHelpButton />
    </Pill>
  );
});

const Pill = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", paddingRight: 12, borderRadius: 24 },
}));

// The padding is part of the button, so that presses next to the text work, too.
const StatusButton = variance(TouchableOpacity)(() => ({
  root: { flexShrink: 1, paddingLeft: 12, paddingRight: 10, paddingVertical: 6 },
}));

/**
 * Long texts shrink to fit one line, at most to 0.7 of this size: 16 × 0.7 = 11.2.
 */
const Status = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, textAlign: "center", color: palette.whitey },
}));
