/*
 * Draws an icon in a framed box with a title beside it, as one pressable entry. The active state
 * colors both the icon and the title, and is reported to screen readers as selected. The caller
 * decides which entry is active and what a press does.
 */
import { Pressable, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, type TextStyle, View } from "react-native";
import { XL_BREAKPOINT } from "ui";
import type { Icon } from "ui/icons";

interface Props {
  Icon: Icon;
  title: string;
  testID: string;
  active?: boolean;
  onPress: () => void;
}

/** An entry of the settings bar. */
export const SettingsMenuItem = observer(function SettingsMenuItem({
  Icon,
  title,
  testID,
  active = false,
  onPress,
}: Props) {
  // Needed for the icon, which takes its color as a prop. The title gets its active color from its
  // own variant.
  const { palette } = useTheme();
  return (
    <Entry
      testID={testID}
      dataSet={{ app: "setting-item" }}
      activeOpacity={0.8}
      accessibilityState={{ selected: active }}
      onPress={onPress}
    >
      <Box>
        <Icon color={active ? palette.primary : palette.uiMain} />
      </Box>
      <Title active={active} numberOfLines={1}>
        {title}
      </Title>
    </Entry>
  );
});

/**
 * The entry and its title may both shrink, but the box keeps its 38 pixels. In a narrow bar, the
 * title is therefore cut off on its single line while the icon stays whole.
 */
const Entry = variance(Pressable)(() => ({
  root: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 6 },
}));

const Box = variance(View)(({ palette }) => ({
  root: {
    width: 38,
    height: 38,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    backgroundColor: palette.uiAdditional2,
  },
}));

/**
 * The `XL_BREAKPOINT` query raises the font size from 13 to 14.
 */
const Title = variance(Text)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("700"),
    flexShrink: 1,
    fontSize: 13,
    color: palette.textMain,
    ...mediaQuery<TextStyle>({ [XL_BREAKPOINT]: { fontSize: 14 } }),
  },
  active: { color: palette.primary },
}));
