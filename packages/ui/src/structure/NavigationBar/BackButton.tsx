import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ArrowLeftSvg, type Icon } from "../../icons";

interface BaseProps {
  onPress?: () => void;
  testID?: string;
}

/** The default label only describes the arrow, so a button with another icon needs its own label. */
type Props = BaseProps &
  ({ Icon?: undefined; accessibilityLabel?: string } | { Icon: Icon; accessibilityLabel: string });

/** The icon touches the side of the button, so extend the area that reacts to presses. */
const HIT_SLOP = { left: 15, right: 18 };

/** A button at one end of the navigation bar. */
export const BackButton = observer(function BackButton({
  Icon = ArrowLeftSvg,
  accessibilityLabel,
  ...others
}: Props) {
  const { palette } = useTheme();
  const strings = useStrings();
  return (
    <Surface hitSlop={HIT_SLOP} accessibilityLabel={accessibilityLabel ?? strings["GoBack.text"]} {...others}>
      <Icon color={palette.uiMain} />
    </Surface>
  );
});

const Surface = variance(TouchableOpacity)(() => ({
  root: { height: 40, justifyContent: "center" },
}));
