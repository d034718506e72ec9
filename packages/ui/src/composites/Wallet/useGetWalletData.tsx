/*
 * Maps each wallet action to the data that an item needs to display it. The texts are translation
 * keys, so the caller has to look them up in the current language. The icons are finished elements
 * that already contain the colors of the theme.
 */
import { useTheme } from "common/views";
import type { TextKey } from "core";
import { type ReactElement, useMemo } from "react";
import { HistorySvg, PlusSvg } from "../../icons";
import { BuySvg, ExchangeAltSvg, ReceiveSvg, SendSvg } from "../../images";
import { WalletActionKind } from "./WalletActionKind";

interface WalletActionData {
  name: TextKey;
  description: TextKey;
  icon: ReactElement;
  /**
   * Missing for `Add` and `CreateNew`. Tests find an item by this ID, for example
   * "buy_select_coin", so change both together.
   */
  testID?: string;
}

/**
 * The `Record` type requires an entry for every `WalletActionKind`, so a new kind doesn't compile
 * until it has one here.
 */
export function useGetWalletData(): Readonly<Record<WalletActionKind, WalletActionData>> {
  const { palette } = useTheme();
  // Rebuilds the table only when the palette changes, because the icons hold its colors.
  // Otherwise, the calling component gets the same object and the same icon elements on each
  // render.
  return useMemo(
    () => ({
      [WalletActionKind.Buy]: {
        name: "currencyScreen.walletAction.buyTitle",
        description: "currencyScreen.walletAction.buyDescription",
        icon: <BuySvg />,
        testID: "buy_select_coin",
      },
      [WalletActionKind.Receive]: {
        name: "currencyScreen.walletAction.receiveTitle",
        description: "currencyScreen.walletAction.receiveDescription",
        icon: <ReceiveSvg color={palette.textPrimary} />,
        testID: "deposit_select_coin",
      },
      [WalletActionKind.Send]: {
        name: "currencyScreen.walletAction.sendTitle",
        description: "currencyScreen.walletAction.sendDescription",
        icon: <SendSvg color={palette.textPrimary} />,
        testID: "send_select_coin",
      },
      [WalletActionKind.Exchange]: {
        name: "currencyScreen.walletAction.exchangeTitle",
        description: "currencyScreen.walletAction.exchangeDescription",
        icon: <ExchangeAltSvg color={palette.textPrimary} />,
        testID: "exchange_select_coin",
      },
      [WalletActionKind.History]: {
        name: "currencyScreen.walletAction.historyTitle",
        description: "currencyScreen.walletAction.historyDescription",
        icon: <HistorySvg color={palette.primary} secondColor={palette.background} />,
        testID: "history_select_coin",
      },
      [WalletActionKind.Add]: {
        name: "currencyScreen.walletAction.addTitle",
        description: "currencyScreen.walletAction.addDescription",
        icon: <PlusSvg color={palette.info} />,
      },
      [WalletActionKind.CreateNew]: {
        name: "ButtonForReceive.empty.text",
        description: "buttonForReceive.empty.description",
        icon: <PlusSvg color={palette.info} />,
      },
    }),
    [palette],
  );
}
