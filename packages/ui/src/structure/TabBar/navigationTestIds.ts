const TEST_IDS = new Map([
  ["ListHistory", "history_btn"],
  ["PromptCryptoToReceive", "receive_btn"],
  ["PromptSourceCryptoToExchange", "exchange_btn"],
  ["PromptCryptoToSend", "send_btn"],
  ["ListWallets", "list_wallets_btn"],
  ["Debug", "debug_btn"],
]);

/** Returns the test id of the button that opens a main screen. The button's usage events contain the same id. */
export function getNavigationTestId(routeName: string): string {
  return TEST_IDS.get(routeName) ?? routeName;
}

export const cardButtonTestIds = {
  buyCryptoTestId: "Buy_Crypto",
  receiveCryptoTestId: "Receive_Crypto",
  createCryptoTestId: "Create_Crypto",
} as const;
