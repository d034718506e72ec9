/*
 * Draws a round button with a cross in the top right corner of its parent, with a translated label
 * for screen readers. The caller's props go straight to the button.
 */
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { StyleProp, ViewStyle } from "react-native";
import { CrossSvg } from "../../icons";

interface Props {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The close button in the corner of a dialog, a sheet or an advert. */
export const CloseButton = observer(function CloseButton(props: Props) {
  const strings = useStrings();
  return (
    <Disc accessibilityLabel={strings["preCloseWindow.button"]} hitSlop={10} {...props}>
      <Cross />
    </Disc>
  );
});

/**
 * `Dialog` renders its title and children after this button, so `zIndex` keeps it above them. The
 * disc is 32 wide, and the `hitSlop` of 10 extends the pressable area to 52 by 52.
 */
const Disc = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    position: "absolute",
    top: 15,
    right: 15,
    zIndex: 1,
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: palette.uiSecondary,
  },
}));

/**
 * The icon takes its colour and size as props, so they come from the second function and the style
 * stays empty.
 */
const Cross = variance(CrossSvg)(
  () => ({ root: {} }),
  ({ palette }) => ({ color: palette.whitey, width: 18, height: 18 }),
);
