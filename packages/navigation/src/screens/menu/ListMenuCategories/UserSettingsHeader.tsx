import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Heading, SafeAreaInset, SafeAreaLayout, useAbbreviateText } from "ui";
import { CrossSvg } from "ui/icons";

interface Props {
  name: string;
  onClosePress: () => void;
}

/** Says whose menu it is. */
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

const BUTTON_WIDTH = 50;

const Bar = variance(SafeAreaLayout)(({ palette }) => ({
  root: { flexDirection: "row", alignItems: "center", backgroundColor: palette.primary },
}));

const Close = variance(TouchableOpacity)(() => ({
  root: { width: BUTTON_WIDTH, height: 50, alignItems: "center", justifyContent: "center" },
}));

const Name = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    flex: 1,
    // In the middle of the bar, not of the room beside the button.
    marginRight: BUTTON_WIDTH,
    fontSize: 18,
    textAlign: "center",
    color: palette.whitey,
  },
}));
