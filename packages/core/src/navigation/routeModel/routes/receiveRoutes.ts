/*
 * Declares the routes for wallets, receiving and buying. The receiving screens pass on the same
 * wallet id, address, network and currency, so these parameters are shared constants with one key
 * each. Details that matter only within a session, such as the deposit type, stay in memory.
 */
import type { RateHistoryPeriod } from "api";
import type { RouteTable } from "../RouteDefinition";
import {
  decimal,
  memoryOnly,
  neverReadFromPath,
  type Param,
  required,
  secondSegment,
  text,
} from "../routeParams";

export enum DepositType {
  Receive,
  Buy,
}

/**
 * Taken by its position after the route's own segment, not by a key, so a route can hold only one
 * such value.
 */
const walletId = required(secondSegment);
const address = required(text("a"));
const addressNetwork = required(text("net"));
const addressCurrency = required(text("c"));
/**
 * The filters have their own keys, "snet" and "sc", because the same paths already hold the
 * address's network and currency under "net" and "c".
 */
const networkFilter = required(text("snet"));
const currencyFilter = required(text("sc"));
const search = text("s");

/**
 * A currency that appears twice in the path, as "c" and as "ac". The path must contain both, but the app only uses the
 * value of "ac".
 */
const repeatedCurrency: Param<string> = {
  // "c" is only tested for presence. With c=BTC and ac=ETH the result is ETH; with "ac" alone it
  // is undefined, and the `required` wrapper in the routes then has no value.
  read: (path) => (addressCurrency.read?.(path) === undefined ? undefined : text("ac").read?.(path)),
  // The same value goes under both keys, because `read` rejects a path that lacks "c".
  write: (value, parts) => {
    addressCurrency.write?.(value, parts);
    text("ac").write?.(value, parts);
  },
};

/** Wallets, receiving and buying. */
export const receiveRoutes = {
  PROMPT_NEW_WALLET_ROUTE: {
    screen: "PromptNewWallet",
    segment: "newWallet",
    withoutAds: true,
    params: { search },
  },
  SHOW_WALLET_ROUTE: {
    screen: "ShowWallet",
    segment: "wallet",
    params: {
      walletId,
      currencyCode: required(text("c")),
      period: neverReadFromPath(text<RateHistoryPeriod>("p")),
    },
  },
  PROMPT_CRYPTO_TO_RECEIVE_ROUTE: {
    screen: "PromptCryptoToReceive",
    segment: "cryptoToReceive",
    params: { search, activeTab: memoryOnly<"receive" | "buy">(), isNotEmptyScreen: memoryOnly<boolean>() },
    phoneTab: 1,
  },
  PROMPT_BUY_CRYPTO_ROUTE: {
    screen: "PromptBuyCrypto",
    segment: "buyCrypto",
    withoutAds: true,
    params: { search },
  },
  SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE: {
    screen: "ShowQrToReceiveCrypto",
    segment: "receive",
    withoutAds: true,
    withNetworkWarning: true,
    below: "PromptCryptoToReceive",
    params: {
      walletId,
      address,
      addressCurrency,
      addressNetwork,
      depositType: memoryOnly<DepositType>(),
      type: memoryOnly<string>(),
      messageAfterBrowser: memoryOnly<boolean>(),
      amount: memoryOnly<string>(),
    },
  },
  SHOW_QR_ROUTE: {
    screen: "ShowQr",
    segment: "showQr",
    linkOpens: "ShowQrToReceiveCrypto",
    params: { walletId, address, addressNetwork, addressCurrency },
  },
  LIST_INPUT_ADDRESSES_ROUTE: {
    screen: "ListInputAddresses",
    segment: "inAddresses",
    withoutAds: true,
    params: {
      walletId,
      address,
      addressNetwork,
      addressCurrency,
      networkFilter,
      currencyFilter,
      depositType: memoryOnly<DepositType>(),
    },
  },
  PROMPT_RECEIVE_NETWORK_ROUTE: {
    screen: "PromptReceiveNetwork",
    segment: "receiveNetwork",
    withoutAds: true,
    below: { phone: "ListWallets", wide: "ListInputAddresses" },
    needsScreenBehind: true,
    params: {
      walletId,
      address,
      addressCurrency,
      addressNetwork,
      networkFilter,
      currencyFilter,
      depositType: memoryOnly<DepositType>(),
    },
    chain: "onReading",
  },
  PROMPT_INPUT_NETWORK_ROUTE: {
    screen: "PromptInputNetwork",
    segment: "inNetwork",
    withoutAds: true,
    below: "PromptCryptoToReceive",
    params: { walletId, addressNetwork, addressCurrency: required(repeatedCurrency) },
    chain: "onReading",
  },
  PROMPT_ADDRESS_FORMAT_ROUTE: {
    screen: "PromptAddressFormat",
    segment: "addressFormat",
    below: "PromptCryptoToReceive",
    params: { walletId, addressNetwork, addressCurrency: required(repeatedCurrency) },
    chain: "always",
  },
  GENERATE_PAY_ME_LINK_ROUTE: {
    screen: "GeneratePayMeLink",
    segment: "GeneratePayMeLink",
    below: "PromptCryptoToReceive",
    params: {
      amount: alwaysWritten(decimal("amount")),
      address: text("address"),
      currency: text("currency"),
    },
  },
} as const satisfies RouteTable;

/**
 * Being a function declaration, it is hoisted, so the table above can call it while the module
 * loads. A constant arrow function in this place would fail there.
 */
function alwaysWritten(param: Param<string>): Param<string> {
  // A missing amount reaches the wrapped `write` as an empty string instead of undefined, while
  // "0.5" passes unchanged. Reading is inherited from the spread, so only writing differs.
  return { ...param, write: (value, parts) => param.write?.(value ?? "", parts) };
}
