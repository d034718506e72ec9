/*
 * Draws one header tab as a button, whose color, icon and selected state all follow from whether
 * `tab` equals `activeTab`. A press is reported to analytics before the caller's `onPress` runs.
 */
import { sized, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ViewStyle } from "react-native";
import { Button, ButtonVariant, useSendScreenTapAnalytic, XL_BREAKPOINT } from "ui";
import { DebugTabSvg, type Icon } from "ui/icons";
import {
  ExchangeAltSvg,
  ExchangeWhiteAltSvg,
  HistorySmallSvg,
  HistorySmallWhiteSvg,
  ReceiveSvg,
  ReceiveWhiteSvg,
  SendSvg,
  SendWhiteSvg,
} from "ui/images";
import { MainHeaderTab } from "./MainHeaderTab";

interface Props {
  tab: MainHeaderTab;
  /**
   * Undefined on a page that belongs to no tab. No button is active then.
   */
  activeTab?: MainHeaderTab;
  title: string;
  testID: string;
  disabled?: boolean;
  onPress: () => void;
}

const DebugIcon = sized(DebugTabSvg, 22);

/**
 * The record type requires an entry for each tab, so a new `MainHeaderTab` value doesn't compile
 * until it has icons here. Debug uses the same icon in both states.
 */
const ICONS: Readonly<Record<MainHeaderTab, { active: Icon; other: Icon }>> = {
  [MainHeaderTab.Receive]: { active: ReceiveWhiteSvg, other: ReceiveSvg },
  [MainHeaderTab.Exchange]: { active: ExchangeWhiteAltSvg, other: ExchangeAltSvg },
  [MainHeaderTab.Send]: { active: SendWhiteSvg, other: SendSvg },
  [MainHeaderTab.History]: { active: HistorySmallWhiteSvg, other: HistorySmallSvg },
  [MainHeaderTab.Debug]: { active: DebugIcon, other: DebugIcon },
};

/** A tab in the header. */
export const HeaderNavButton = observer(function HeaderNavButton({
  tab,
  activeTab,
  onPress,
  ...others
}: Props) {
  const sendScreenTapAnalytic = useSendScreenTapAnalytic();
  const isActive = tab === activeTab;
  return (
    <Tab
      {...others}
      variant={isActive ? ButtonVariant.Primary : ButtonVariant.SecondaryLight}
      Icon={isActive ? ICONS[tab].active : ICONS[tab].other}
      accessibilityState={{ selected: isActive }}
      onPress={() => {
        // The test ID doubles as the name that analytics receives, so renaming it also changes the
        // reported taps. The report goes first, before `onPress` can lead to another page.
        sendScreenTapAnalytic(others.testID);
        onPress();
      }}
    />
  );
});

const Tab = variance(Button)(({ mediaQuery }) => ({
  root: {
    paddingVertical: 12,
    paddingHorizontal: 10,
    ...mediaQuery<ViewStyle>({ [XL_BREAKPOINT]: { paddingHorizontal: 15 } }),
  },
}));
