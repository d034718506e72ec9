/*
 * Builds the parameters with which `visitRoutes` opens the routes. It first reads the account's
 * wallets, limits, sessions and one transaction from the sandbox, then blocks an IP address so
 * that there is an entry to refer to, and finally combines the ids with fixed sample values in one
 * table. The mapped types make the type check fail if a route with required parameters has no
 * entry. Objects such as `sending` and `exchange` are shared by several routes, so a change to one
 * of them reaches each of those screens.
 */
import type { RouteKind, RouteParams } from "core/routeModel";
import type { Sandbox } from "sandbox";
import { signIn } from "sandbox/src/testing";

/** All routes that have required parameters. */
type RouteWithRequiredParams = {
  /**
   * `object` is assignable to parameters that are all optional, so such a kind becomes `never` and
   * drops out of the union. A kind whose parameters include a required `walletId` stays in.
   */
  [Kind in RouteKind]: object extends RouteParams<Kind> ? never : Kind;
}[RouteKind];

/** The sample parameters of each route. Routes with required parameters must have an entry. */
type RouteParamsTable = { [Kind in RouteWithRequiredParams]: RouteParams<Kind> } & {
  [Kind in RouteKind]?: RouteParams<Kind>;
};

/**
 * Returns sample parameters for the routes. Some of them come from the account's own data, so the account needs a
 * Bitcoin wallet with a transaction, a Tether wallet, a wallet with a limit, and two-factor authentication.
 */
export async function getSampleRouteParams(server: Sandbox, account: string): Promise<RouteParamsTable> {
  // The order of the codes must match the order of the names on the left. Each name gets the first
  // wallet in that currency, or `undefined` if there is none.
  const [bitcoin, tether] = ["BTC", "USDT"].map((code) =>
    server.control.wallets({ account }).find(({ currency }) => currency === code),
  );
  const client = await signIn(server, account, "phone-2");
  const { limits } = await client.call("wallets.limits", {});
  const sessions = await client.call("sessions.list");
  // One transaction is enough, because only `items[0]` is used below.
  const { items } = await client.call("wallets.transactions", { wallets_ids: [bitcoin?.id ?? ""], limit: 1 });
  const blocked = { ip: "203.0.113.10", name: "Home", type: "black" } as const;
  const proof = { code_2fa: server.control.code({ account }).code, utc_2fa: new Date().toISOString() };
  // Add the address before reading the list, because the routes about an existing IP entry need
  // the id that the server gave it.
  await client.call("accounts.ip_settings.add", { ...blocked, ...proof });
  const { black_ips } = await client.call("accounts.ip_settings.get", {});

  // A missing wallet doesn't throw here. The routes get an empty id instead, so the problem only
  // shows up later, on their screens.
  const walletId = bitcoin?.id ?? "";
  const network = { addressNetwork: "bitcoin:main", addressCurrency: "BTC" };
  const address = { walletId, address: bitcoin?.addresses[0]?.address ?? "", ...network };
  const ownAddresses = { ...address, networkFilter: network.addressNetwork, currencyFilter: "BTC" };
  const receiver = {
    addressTo: "bc1qrp33g0q5c5txsp9arysrx4k6zdkfs4nce4xj0gdcccefvpysxf3qccfmv3",
    amount: "0.01",
  };
  const sending = { walletId, currency: "BTC", ...network, ...receiver };
  // The amounts agree with each other: 0.01 BTC at a rate of 64000 gives 640 USDT. Change them
  // together.
  const exchange = {
    walletIdFrom: walletId,
    walletIdTo: tether?.id,
    currencyFrom: "BTC",
    currencyTo: "USDT",
    valueFrom: "0.01",
    valueTo: "640",
    exchangeRate: "64000",
    token: "1",
    date: Date.now(),
  };
  const limit = { walletId, period: "daily", limit: "1", currency: "BTC" } as const;
  const limitRemoval = { limitId: limits[0]?.id ?? "", action: 0 };
  const ip = { ...blocked, id: black_ips[0]?.id ?? "" };
  const transaction = { id: items[0]?.id ?? "" };
  const authenticator = { providerKind: "common", secret: "JBFHX9CSUMMI2IFV" } as const;
  // A route without required parameters may be left out. `visitRoutes` then finds `undefined` for
  // it and opens it without parameters.
  return {
    CHANGE_AUTHENTICATOR_ROUTE: { provider: "telegram" },
    GENERATE_PAY_ME_LINK_ROUTE: { address: address.address, currency: "BTC" },
    LINK_AUTHENTICATOR_ROUTE: { providerKind: "telegram" },
    LIST_INPUT_ADDRESSES_ROUTE: ownAddresses,
    NOTIFY_ABOUT_SUCCESSFUL_EXCHANGE_ROUTE: exchange,
    NOTIFY_ABOUT_SUCCESSFUL_SENDING_ROUTE: sending,
    PROMPT_ADDRESS_FORMAT_ROUTE: address,
    PROMPT_ADD_IP_ROUTE: ip,
    PROMPT_AMOUNT_TO_SEND_ROUTE: sending,
    PROMPT_COMMENT_TO_SEND_ROUTE: sending,
    PROMPT_COMMISSION_FOR_SENDING_ROUTE: sending,
    PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE: exchange,
    PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE: sending,
    PROMPT_CRYPTO_TO_EXCHANGE_ROUTE: { ...exchange, isSourceRequested: true },
    PROMPT_DATE_OF_HISTORY_PERIOD_ROUTE: { isSourceRequested: true },
    PROMPT_EXCHANGE_RECEIPT_ROUTE: exchange,
    PROMPT_FEEDBACK_ROUTE: { rating: 2 },
    PROMPT_INPUT_NETWORK_ROUTE: address,
    PROMPT_LIMIT_REMOVAL_ROUTE: limitRemoval,
    PROMPT_LIMIT_UPDATE_ROUTE: limit,
    PROMPT_NEW_LIMIT_ROUTE: limit,
    PROMPT_NEW_PIN_ROUTE: { oldPin: "1234" },
    PROMPT_OTP_TO_ADD_IP_ROUTE: ip,
    PROMPT_OTP_TO_CHANGE_TWO_FA_SETTINGS_ROUTE: { included: ["login"], excluded: [] },
    PROMPT_OTP_TO_DELETE_IP_ROUTE: ip,
    PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE: { providerKind: "telegram" },
    PROMPT_OTP_TO_EXCHANGE_ROUTE: exchange,
    PROMPT_OTP_TO_LIMIT_CREATE_ROUTE: limit,
    PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE: limitRemoval,
    PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE: limit,
    PROMPT_OTP_TO_SEND_CRYPTO_ROUTE: { ...sending, withdrawId: "1" },
    PROMPT_OTP_TO_UPDATE_IP_ROUTE: ip,
    PROMPT_OUTPUT_ADDRESS_ROUTE: sending,
    PROMPT_OUTPUT_NETWORK_ROUTE: sending,
    PROMPT_RECEIVE_NETWORK_ROUTE: ownAddresses,
    PROMPT_SESSION_DELETION_ROUTE: { sessionId: sessions[0]?.id ?? "" },
    PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE: { documentId: "1", file: "passport.png" },
    PROMPT_TO_DELETE_IP_ROUTE: ip,
    PROMPT_UPDATE_IP_ROUTE: ip,
    QR_REDIRECT_ROUTE: { code: "1" },
    REDIRECT_TO_SEND_ROUTE: { crypto: "ETH", address: `0x${"1".repeat(40)}`, amount: "0.1" },
    SHOW_LIMIT_ROUTE: limit,
    SHOW_QR_ROUTE: address,
    SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE: address,
    SHOW_TRANSACTION_REPORT_ROUTE: transaction,
    SHOW_TRANSACTION_ROUTE: transaction,
    SHOW_TWO_FA_GENERATED_SECRET_ROUTE: authenticator,
    SHOW_WALLET_ROUTE: { walletId, currencyCode: "BTC" },
    TWO_FA_CHANNEL_INFO_ROUTE: authenticator,
    TWO_FA_SHOW_SECRET_QR_ROUTE: authenticator,
  };
}
