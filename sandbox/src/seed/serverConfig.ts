/*
 * Assembles the settings that a server starts with from the currency tables and a fixed list of
 * news.
 */
import type { NewsItem } from "api";
import type { ServerConfig } from "../state";
import { CRYPTO_CURRENCIES, FEES, FIAT_CURRENCIES, PRICES_IN_USD } from "./currencies";

const NEWS: NewsItem[] = [
  {
    id: "news-3",
    published_at: "2024-03-01T09:00:00.000Z",
    title: "Withdrawal limits for each wallet",
    description: "<p>Set a daily or a monthly limit and sleep well.</p>",
    name: "withdrawal-limits",
    is_visible: true,
  },
  {
    id: "news-2",
    published_at: "2024-02-01T09:00:00.000Z",
    title: "USDT on three networks",
    description: "<p>Receive and send USDT on Ethereum, Tron and BNB Smart Chain.</p>",
    name: "usdt-networks",
    is_visible: true,
  },
  {
    id: "news-1",
    published_at: "2024-01-01T09:00:00.000Z",
    title: "Welcome to Tovrin Wallet",
    description: "<p>One app for all your coins.</p>",
    name: "welcome",
    is_visible: true,
  },
];

export function createInitialServerConfig(now: number): ServerConfig {
  // Collects each network once, although "ethereum:main" occurs for ETH, USDT and ZRQ. It reads
  // `currencies_in` because XMR has an empty `currencies_out`, which would leave Monero without an
  // explorer.
  const networks = new Set(
    CRYPTO_CURRENCIES.flatMap(({ options }) => options.currencies_in.map(({ network }) => network)),
  );
  // The tables are cloned so that a change to one server's settings doesn't reach the constants or
  // another server. In the explorer path, "bitcoin:main" is shortened to "bitcoin".
  return {
    cryptoCurrencies: structuredClone(CRYPTO_CURRENCIES),
    fiatCurrencies: structuredClone(FIAT_CURRENCIES),
    prices: new Map(Object.entries(PRICES_IN_USD)),
    pricesChangedAt: now,
    fees: structuredClone(FEES),
    adverts: [],
    networks: [...networks].map((network) => ({
      wallet_network: network,
      explorer_url: `https://explorer.example/${network.replace(":main", "")}/tx/`,
    })),
    news: structuredClone(NEWS),
    isExchangeActive: true,
    isMaintenance: false,
  };
}
