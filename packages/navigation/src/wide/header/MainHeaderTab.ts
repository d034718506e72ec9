/*
 * Defines the header's tabs and assigns pages to them, so that a tab stays highlighted through all
 * the steps of its flow. The constant and the type share one name, which lets other files import
 * both at once.
 */
import type { ScreenName } from "core";

export const MainHeaderTab = {
  Receive: "receive",
  Exchange: "exchange",
  Send: "send",
  History: "history",
  Debug: "debug",
} as const;
/**
 * The union of the values above, such as "receive" or "send", not of the capitalized keys.
 */
export type MainHeaderTab = (typeof MainHeaderTab)[keyof typeof MainHeaderTab];

/**
 * Partial, because some pages belong to no tab. `PromptOtpToSendCrypto` gives "send", but
 * `ListWallets` isn't listed and gives undefined. A new page in a flow needs an entry to keep its
 * tab highlighted.
 */
const TABS: Partial<Record<ScreenName, MainHeaderTab>> = {
  PromptCryptoToReceive: MainHeaderTab.Receive,
  ShowQrToReceiveCrypto: MainHeaderTab.Receive,
  PromptReceiveNetwork: MainHeaderTab.Receive,
  ListInputAddresses: MainHeaderTab.Receive,
  GeneratePayMeLink: MainHeaderTab.Receive,
  PromptSourceCryptoToExchange: MainHeaderTab.Exchange,
  PromptExchangeReceipt: MainHeaderTab.Exchange,
  PromptConfirmationForExchange: MainHeaderTab.Exchange,
  NotifyAboutSuccessfulExchange: MainHeaderTab.Exchange,
  PromptCryptoToSend: MainHeaderTab.Send,
  PromptOutputAddress: MainHeaderTab.Send,
  PromptConfirmationToSendCrypto: MainHeaderTab.Send,
  PromptOtpToSendCrypto: MainHeaderTab.Send,
  NotifyAboutSuccessfulSending: MainHeaderTab.Send,
  ListHistory: MainHeaderTab.History,
  ShowTransaction: MainHeaderTab.History,
  ListHistoryFilters: MainHeaderTab.History,
  PromptTransactionKindToFilterHistory: MainHeaderTab.History,
  Debug: MainHeaderTab.Debug,
};

/** Returns the tab that a page belongs to. */
export function getHeaderTab(page: ScreenName): MainHeaderTab | undefined {
  return TABS[page];
}
