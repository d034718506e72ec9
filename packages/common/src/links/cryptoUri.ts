import { turnOut } from "../basics";

/** The schemes of payment links, such as "bitcoin:1Abc?amount=0.5", and their currencies. */
export const CRYPTO_PROTOCOL_TO_CODE_MAP = {
  bitcoin: "BTC",
  ethereum: "ETH",
  tether: "USDT",
  matic: "MATIC",
  ton: "TON",
  tron: "TRX",
} as const;

export type CryptoProtocol = keyof typeof CRYPTO_PROTOCOL_TO_CODE_MAP;

export const CRYPTO_CODE_TO_PROTOCOL_MAP: Readonly<Record<string, CryptoProtocol | undefined>> =
  turnOut(CRYPTO_PROTOCOL_TO_CODE_MAP);

/**
 * The network to use if a payment link doesn't specify one. For schemes that aren't listed, the server's default
 * applies.
 */
export const NETWORKS_OF_PROTOCOLS: Readonly<Partial<Record<CryptoProtocol, string>>> = {
  tether: "ethereum:main",
};

export const KNOWN_CRYPTO_PROTOCOLS = Object.keys(CRYPTO_PROTOCOL_TO_CODE_MAP) as CryptoProtocol[];

export function parseCryptoUri(text: string): { protocol: string; rest: string } | undefined {
  const [, protocol, rest] = /^(?:web\+)?([^:]+):\/*([^/].*)$/s.exec(text) ?? [];
  return protocol === undefined || rest === undefined ? undefined : { protocol, rest };
}
