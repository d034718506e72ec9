/*
 * Lays out a menu button, a title and one or two buttons on the right in a single row. The header
 * keeps no state: it passes presses to the callbacks and takes the unread count from its props.
 * The texts come from the current strings, except for the menu label, which is looked up by
 * language code.
 */
import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { Text, View } from "react-native";
import { Heading } from "../../controls";
import { BellSvg, BurgerSvg, type Icon, QrSvg } from "../../icons";
import { SafeAreaInset, SafeAreaLayout } from "../layouts";
import { menuLabelByLanguage } from "./menuLabelByLanguage";

interface Props {
  title: string;
  /** Replaces the title. */
  customTitle?: ReactElement;
  /**
   * At 0 the bell has no badge, and its label is read without a number.
   */
  unreadNotificationsTotal: number;
  showQrCodeButton?: boolean;
  onBurgerPress: () => void;
  onNotificationsPress: () => void;
  onQrCodePress: () => void;
}

/** The bar at the top of the phone's main screens. */
export const RootScreenHeader = observer(function RootScreenHeader({
  title,
  customTitle,
  unreadNotificationsTotal,
  showQrCodeButton = false,
  onBurgerPress,
  onNotificationsPress,
  onQrCodePress,
}: Props) {
  const strings = useStrings();
  // Read during rendering, so that the observer renders again with the right menu label when the
  // language changes.
  const { languageCode } = useRoot().userPreferenceState;
  return (
    <Surface insets={SafeAreaInset.TOP}>
      <Bar>
        <Group>
          <HeaderButton
            testID="main-burger-btn"
            label={menuLabelByLanguage[languageCode]}
            Icon={BurgerSvg}
            hitSlop={5}
            onPress={onBurgerPress}
          />
          {/* Takes up as much space as the scanner button on the right, so that the title is centred. */}
          <IconBox isApart />
        </Group>
        <Middle>
          {customTitle ?? (
            <Pill>
              <Title numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
                {title}
              </Title>
            </Pill>
          )}
        </Middle>
        <Group>
          <HeaderButton
            testID="main_notif_btn_mobile"
            label={strings["screenTitle.notifications"]}
            Icon={BellSvg}
            onPress={onNotificationsPress}
            badge={unreadNotificationsTotal}
          />
          {showQrCodeButton && (
            <HeaderButton
              testID="main_qr_scan_mobile"
              label={strings["qrCodeScreen.title"]}
              Icon={QrSvg}
              isApart
              onPress={onQrCodePress}
            />
          )}
        </Group>
      </Bar>
    </Surface>
  );
});

interface HeaderButtonProps {
  testID: string;
  label: string;
  Icon: Icon;
  hitSlop?: number;
  /**
   * Also appended to the spoken label, because the number would otherwise only be visible: a label
   * "News" with 3 becomes "News, 3".
   */
  badge?: number;
  isApart?: boolean;
  onPress: () => void;
}

/**
 * `testID`, `hitSlop` and `onPress` reach the touchable through `others`. `isApart` goes to the
 * box inside it, so the gap of 5 belongs to the pressable area.
 */
function HeaderButton({ label, Icon, badge = 0, isApart, ...others }: HeaderButtonProps) {
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      accessibilityLabel={badge > 0 ? `${label}, ${badge}` : label}
      {...others}
    >
      <IconBox isApart={isApart}>
        <Icon color={palette.whitey} />
        {badge > 0 && (
          <Badge>
            <BadgeText maxFontSizeMultiplier={1.2}>{badge}</BadgeText>
          </Badge>
        )}
      </IconBox>
    </TouchableOpacity>
  );
}

/**
 * Has the same colour as the bar, so that the top inset and the bar look like one surface.
 */
const Surface = variance(SafeAreaLayout)(({ palette }) => ({ root: { backgroundColor: palette.primary } }));

/**
 * Without the fixed height from the media query, the 40 high icon boxes and the padding of 5 above
 * and below make the bar 50 high.
 */
const Bar = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: palette.primary,
    ...mediaQuery({ [LG_BREAKPOINT]: { height: 70 } }),
  },
}));

const Group = variance(View)(() => ({ root: { flexDirection: "row" } }));

/**
 * The automatic margins share the free space equally. With the scanner button shown, both groups
 * are 40 + 5 + 40 = 85 wide, which puts the title in the middle. Shrinking keeps a long title from
 * pushing the buttons out of the bar.
 */
const Middle = variance(View)(() => ({ root: { flexShrink: 1, marginHorizontal: "auto" } }));

/**
 * Derived from the bar's own colour, so it stands out from the bar in whatever palette is active.
 */
const Pill = variance(View)(({ palette, chroma }) => ({
  root: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 24,
    backgroundColor: chroma(palette.primary).darken(0.4).hex(),
  },
}));

/**
 * The size is an upper limit, since the header lets the text shrink to 0.7 of it, about 11, before
 * cutting it off.
 */
const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("bold"), fontSize: 16, textAlign: "center", color: palette.whitey },
}));

/**
 * Serves as the frame of an icon and, when empty, as a spacer. Changing its size therefore affects
 * both sides of the title alike.
 */
const IconBox = variance(View)(() => ({
  root: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  isApart: { marginLeft: 5 },
}));

/**
 * Positioned in the corner of the icon box, so the icon doesn't move when the badge appears.
 */
const Badge = variance(View)(({ palette }) => ({
  root: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 20,
    height: 15,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 2,
    backgroundColor: palette.error,
  },
}));

/**
 * The badge has a fixed height of 15, so the header caps the system's font scaling at 1.2, which
 * makes this text at most 12.
 */
const BadgeText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("bold"), fontSize: 10, color: palette.whitey },
}));
