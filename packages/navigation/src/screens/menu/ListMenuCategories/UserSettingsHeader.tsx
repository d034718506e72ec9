/*
 * Draws a bar with a close button on the left and the abbreviated user name in the centre. The bar
 * itself takes the top safe area inset, so its background also covers that strip.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Heading, SafeAreaInset, SafeAreaLayout, useAbbreviateText } from "ui";
import { CrossSvg } from "ui/icons";

interface Props {
  name: string;
  onClosePress: () => void;
}

/** The title bar of the menu, with the user's name. */
export const UserSettingsHeader = observer(function UserSettingsHeader({ name, onClosePress }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const { getAbbreviateText } = useAbbreviateText();
  return (
    <Bar insets={SafeAreaInset.TOP}>
      <Close accessibilityLabel={strings["preCloseWindow.button"]} onPress={onClosePress}>
        <CrossSvg color={palette.whitey} />
      </Close>
      <Name numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
        {getAbbreviateText(name)}
      </Name>
    </Bar>
  );
});

/**
 * Used both as the width of the button and as the right margin of the name, and the two have to
 * stay equal. In a bar 300 wide without side insets, the name spans 50 to 250, so its centre is at
 * 150.
 */
const BUTTON_WIDTH = 50;

const Bar = variance(SafeAreaLayout)(({ palette }) => ({
  root: { flexDirection: "row", alignItems: "center", backgroundColor: palette.primary },
}));

const Close = variance(TouchableOpacity)(() => ({
  root: { width: BUTTON_WIDTH, height: 50, alignItems: "center", justifyContent: "center" },
}));

/**
 * With a `minimumFontScale` of 0.7, a long name can shrink from 18 to 12.6 before it is cut off.
 */
const Name = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    flex: 1,
    // Centre the name in the whole bar, not in the space next to the button.
    marginRight: BUTTON_WIDTH,
    fontSize: 18,
    textAlign: "center",
    color: palette.whitey,
  },
}));
