/*
 * Renders one wallet filter as a radio button with a round badge, a label and, in wide windows, a
 * check mark when it is active. The parent decides which option is active, and a press only
 * reports back through `onPress`. The colours of the active state depend on the window's width,
 * and the row and its label switch at the same breakpoint.
 */
import { LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import type { WalletsFilterOption } from "core";
import { observer } from "mobx-react-lite";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TouchableListItem, useIsDimensions } from "ui";
import { CheckSvg } from "ui/icons";
import { UnknownCircleArrowSvg, UnknownCircleSvg } from "ui/images";

interface Props {
  kind: WalletsFilterOption;
  label: string;
  isActive: boolean;
  testID: string;
  onPress: () => void;
}

export const ListWalletOptionsItem = observer(function ListWalletOptionsItem({
  kind,
  label,
  isActive,
  testID,
  onPress,
}: Props) {
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const isFunded = kind === "positive_funds";
  // Only "positive_funds" gets the arrow icon and the success colour. Another kind would fall back
  // to the plain circle and the primary colour.
  const BadgeIcon = isFunded ? UnknownCircleArrowSvg : UnknownCircleSvg;
  return (
    <Row
      testID={testID}
      accessibilityRole="radio"
      accessibilityState={{ checked: isActive }}
      isActive={isActive}
      Icon={isActive && isWide ? CheckSvg : undefined}
      iconColor={palette.primary}
      onPress={() => {
        // Pressing the checked option has no effect, so `onPress` reports changes only.
        if (!isActive) {
          onPress();
        }
      }}
    >
      <Badge style={{ backgroundColor: isFunded ? palette.success : palette.primary }}>
        <BadgeIcon color={palette.whitey} />
      </Badge>
      <Label isActive={isActive}>{label}</Label>
    </Row>
  );
});

const Row = variance(TouchableListItem)(({ palette, mediaQuery }) => ({
  root: { gap: 15, paddingVertical: 10, paddingHorizontal: 15 },
  isActive: mediaQuery<ViewStyle>({
    0: { backgroundColor: palette.info },
    [LG_BREAKPOINT]: { backgroundColor: palette.additional4 },
  }),
}));

const Badge = variance(View)(() => ({ root: { width: 40, height: 40, borderRadius: 20 } }));

/**
 * Change these colours together with those of `Row`. The active label is `whitey` on `info` in
 * narrow windows, and `primary` on `additional4` from `LG_BREAKPOINT` up.
 */
const Label = variance(Text)(({ palette, fontByWeight, mediaQuery }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 16, color: palette.textMain },
  isActive: mediaQuery<TextStyle>({
    0: { color: palette.whitey },
    [LG_BREAKPOINT]: { color: palette.primary },
  }),
}));
