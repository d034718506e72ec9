/*
 * Draws the row that switches between receiving and buying, and defines the keys of both tabs. It
 * holds no state: the parent passes the active key and hears of a press through `onTabPress`, so
 * the highlight only moves once the parent passes a new `activeTab`.
 */
import type { TextKey } from "core";
import { StyleSheet } from "react-native";
import { TabRow } from "ui";

export enum ReceiveScreenTabKey {
  Receive = "receive",
  Buy = "buy",
}

const TABS: { key: ReceiveScreenTabKey; label: TextKey; testID: string }[] = [
  { key: ReceiveScreenTabKey.Receive, label: "depositScreen.tab.receive", testID: "coin_deposit_tab" },
  { key: ReceiveScreenTabKey.Buy, label: "receiveCryptoScreen.fiat.button", testID: "coin_buy_tab" },
];

interface Props {
  activeTab: ReceiveScreenTabKey;
  /**
   * The parent may ignore a press, as `useReceiveCryptoScreenProps` does until the wallet has
   * loaded. The old tab then stays active.
   */
  onTabPress: (key: ReceiveScreenTabKey) => void;
  isWide: boolean;
}

export function ReceiveTabs({ activeTab, onTabPress, isWide }: Props) {
  return (
    <TabRow
      items={TABS}
      active={({ key }) => key === activeTab}
      idKey={({ key }) => key}
      textKey={({ label }) => label}
      onPress={({ key }) => onTabPress(key)}
      style={isWide ? styles.wide : styles.narrow}
    />
  );
}

const styles = StyleSheet.create({
  // Keeps the tabs from making the title row taller.
  wide: { flexShrink: 1, marginTop: -6, marginBottom: -6 },
  narrow: { margin: 15 },
});
