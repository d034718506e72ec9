import { useTheme, variance } from "common/views";
import { View } from "react-native";
import type { Icon } from "../../icons";

interface Props {
  Icon: Icon;
  color: string;
  framed: boolean;
}

export function MenuIcon({ Icon, color, framed }: Props) {
  return (
    <Box framed={framed}>
      <Icon color={color} />
    </Box>
  );
}

/**
 * Returns the colour for the icon of a menu entry. Each menu has its own colour in the phone layout, but all menus use
 * the same colours in the wide layout.
 */
export function useMenuIconColor(isWide: boolean, phoneColor: "primary" | "icon1") {
  const { palette } = useTheme();
  return (isDanger: boolean) => (isWide ? (isDanger ? palette.error : palette.uiMain) : palette[phoneColor]);
}

const Box = variance(View)(({ palette }) => ({
  root: { minWidth: 22, alignItems: "center", paddingVertical: 10, borderRadius: 6 },
  framed: {
    minWidth: 44,
    padding: 10,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    backgroundColor: palette.uiAdditional2,
  },
}));
