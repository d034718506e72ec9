/*
 * Draws the tabs that switch a limit between daily and monthly. The selected period belongs to the
 * parent, which has to pass the new one back in after `onTabPress`.
 */
import { type TextKey, WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { TabRow } from "ui";

interface Props {
  period: WalletLimitPeriod;
  onTabPress: (period: WalletLimitPeriod) => void;
}

/**
 * Also labels the input in the form, so tab and field agree. The `Record` type makes a period
 * without a label a type error.
 */
export const PERIOD_LABELS: Record<WalletLimitPeriod, TextKey> = {
  [WalletLimitPeriod.Daily]: "limitsSettingsScreen.tabLimitDay",
  [WalletLimitPeriod.Monthly]: "limitsSettingsScreen.tabLimitMonth",
};

const TABS = [{ period: WalletLimitPeriod.Daily }, { period: WalletLimitPeriod.Monthly }] as const;

export const SetLimitTabs = observer(function SetLimitTabs({ period, onTabPress }: Props) {
  return (
    <TabRow<{ period: WalletLimitPeriod; testID?: string }>
      items={TABS}
      active={(tab) => tab.period === period}
      idKey={(tab) => tab.period}
      textKey={(tab) => PERIOD_LABELS[tab.period]}
      onPress={(tab) => onTabPress(tab.period)}
    />
  );
});
