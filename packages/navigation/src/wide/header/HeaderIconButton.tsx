import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { Icon } from "ui/icons";
import { PopupConnector } from "./PopupConnector";

interface Props {
  label: string;
  Icon: Icon;
  testID?: string;
  /** Whether the button's popup is open. Leave this out if the button has no popup. */
  isOpen?: boolean;
  isLast?: boolean;
  onPress: () => void;
}

export const HeaderIconButton = observer(function HeaderIconButton({
  label,
  Icon,
  testID,
  isOpen,
  isLast = false,
  onPress,
}: Props) {
  const { palette } = useTheme();
  return (
    <Square
      testID={testID}
      activeOpacity={0.8}
      accessibilityLabel={label}
      accessibilityState={{ expanded: isOpen }}
      isOpen={isOpen}
      onPress={onPress}
    >
      <Icon color={palette.uiMain} />
      {isOpen && <PopupConnector height={GAP} isAtEdge={isLast} />}
    </Square>
  );
});

const SIZE = 44;
/** The distance from the button to the lower edge of the header. */
const GAP = 14;

const Square = variance(TouchableOpacity)(({ palette }) => ({
  root: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
  isOpen: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: palette.uiPrimary },
}));
