import BigNumber from "bignumber.js";
import { readPositiveDecimal } from "../money";
import {
  type CryptoProtocol,
  KNOWN_CRYPTO_PROTOCOLS,
  NETWORKS_OF_PROTOCOLS,
  parseCryptoUri,
} from "./cryptoUri";
import { type Path, PathImpl, type PathParams } from "./Path";

/** Each value is the currency code in lower case. */
export const AddressKind = {
  Btc: "btc",
  Eth: "eth",
  Usdt: "usdt",
  Matic: "matic",
  Ton: "ton",
  Trx: "trx",
} as const;
export type AddressKind = (typeof AddressKind)[keyof typeof AddressKind];

export function getCurrencyCodeByAddressKind(kind: AddressKind): string {
  return kind.toUpperCase();
}

/**
 * Returns the currency to send, or guesses it from the kind of address. Don't use the guess if the user has already
 * chosen a currency, such as in an open send form.
 */
export function getCurrencyCode({ code, kind }: ParsedAddress): string | undefined {
  return code ?? (kind && getCurrencyCodeByAddressKind(kind));
}

export interface ParsedAddress {
  /** The recipient's address, or the original text if its format is unknown. */
  address: string;
  /** In coins, such as "0.5", and not in the currency's smallest unit. */
  amount?: string;
  /** The memo that tells the recipient whose money it is. */
  comment?: string;
  network?: string;
  /** Set together with `finished` if the text is an address or a payment link that the app supports. */
  kind?: AddressKind;
  /**
   * The currency, if the text specifies one. An address alone doesn't, because most addresses can also receive tokens.
   */
  code?: string;
  finished?: boolean;
}

const KIND_BY_PROTOCOL: Readonly<Record<CryptoProtocol, AddressKind>> = {
  bitcoin: AddressKind.Btc,
  ethereum: AddressKind.Eth,
  tether: AddressKind.Usdt,
  matic: AddressKind.Matic,
  ton: AddressKind.Ton,
  tron: AddressKind.Trx,
};

/**
 * On these blockchains, tokens use the same addresses as the blockchain's own coin. So a link such as "ethereum:0xAbc"
 * only specifies the currency if it also contains an amount or a network.
 */
const SHARED_PROTOCOLS: readonly CryptoProtocol[] = ["ethereum", "tron"];

const BARE_ADDRESSES: readonly [AddressKind, RegExp][] = [
  [AddressKind.Btc, /^(?:[13][a-z\d]{25,34}|bc1[a-z\d]+)$/i],
  [AddressKind.Trx, /^T[a-z\d]{33}$/i],
  [AddressKind.Ton, /^(?:EQ|UQ)[\w-]{46}$/],
  [AddressKind.Eth, /^0x[\da-f]{40}$/i],
];

const ETHEREUM = "ethereum:main";

/** Tokens on Ethereum by contract address, in lower case. */
const TOKENS: ReadonlyMap<string, { kind: AddressKind; digits: number }> = new Map([
  ["0xdac17f958d2ee523a2206206994597c13d831ec7", { kind: AddressKind.Usdt, digits: 6 }],
]);

/** Parses a payment link or an address that the user has scanned, pasted or opened. */
export class AddressParserImpl {
  parse(text: string): ParsedAddress {
    const uri = parseCryptoUri(text.trim());
    // Ignore the case of the scheme, because QR codes often contain only capital letters.
    const protocol = KNOWN_CRYPTO_PROTOCOLS.find((known) => known === uri?.protocol.toLowerCase());
    return uri && protocol ? readPaymentLink(protocol, PathImpl.parse(uri.rest)) : readBareAddress(text);
  }
}

function readBareAddress(text: string): ParsedAddress {
  const { pathname, params } = PathImpl.parse(text.trim());
  const [address = "", ...others] = pathname;
  const [kind] = BARE_ADDRESSES.find(([, pattern]) => pattern.test(address)) ?? [];
  return kind && others.length === 0
    ? // Don't set `code`, even if there is an amount, because most addresses can also receive tokens.
      { address, amount: toCoins(params?.amount), comment: readComment(params), kind, finished: true }
    : { address: text };
}

function readPaymentLink(protocol: CryptoProtocol, { pathname, params }: Path): ParsedAddress {
  const [target = "", second] = pathname;
  // In "0xAbc@1", the "1" is the id of the blockchain.
  const [address = "", chain = "1"] = target.split("@");
  const comment = readComment(params);
  if (protocol === "ethereum" && second) {
    return readContractCall(address, chain === "1" && second === "transfer", params);
  }
  if (protocol === "ethereum" && chain !== "1") {
    // Ignore the amount, because it's in the coin of another blockchain.
    return { address };
  }
  if (protocol === "ton" && target === "transfer") {
    const recipient = second ?? "";
    // With this parameter, the link asks for a token and not for TON.
    return params?.jetton
      ? { address: recipient, comment }
      : finish(AddressKind.Ton, { address: recipient, amount: toCoins(params?.amount, 9), comment });
  }
  // Only links in the scan history have the parameter `net`. It's empty if the network is unknown.
  const [network = NETWORKS_OF_PROTOCOLS[protocol]] = params?.net ?? [];
  return finish(
    KIND_BY_PROTOCOL[protocol],
    {
      address,
      amount: toCoins(params?.amount) ?? (protocol === "ethereum" ? toCoins(params?.value, 18) : undefined),
      comment,
      network: network || undefined,
    },
    Boolean(network) || !SHARED_PROTOCOLS.includes(protocol),
  );
}

/**
 * Reads a link such as "ethereum:0xContract/transfer?address=0xRecipient". The recipient is the address in the query.
 * Money that is sent to the contract itself is lost.
 */
function readContractCall(contract: string, isTransfer: boolean, params: PathParams = {}): ParsedAddress {
  const address = params.address?.[0] ?? "";
  const token = isTransfer ? TOKENS.get(contract.toLowerCase()) : undefined;
  return token && address
    ? finish(token.kind, { address, amount: toCoins(params.uint256, token.digits), network: ETHEREUM })
    : { address };
}

function finish(
  kind: AddressKind,
  parts: Pick<ParsedAddress, "address" | "amount" | "comment" | "network">,
  isCurrencyNamed = true,
): ParsedAddress {
  const hasAmount = Number(parts.amount ?? 0) > 0;
  const code = isCurrencyNamed || hasAmount ? getCurrencyCodeByAddressKind(kind) : undefined;
  return { ...parts, kind, code, finished: true };
}

function readComment(params?: PathParams): string | undefined {
  return params?.text?.[0] || undefined;
}

/**
 * Converts an amount from the currency's smallest unit to coins. `digits` is the currency's number of decimals, or 0 if
 * the amount is already in coins.
 */
function toCoins([text]: readonly (string | null)[] = [], digits = 0): string | undefined {
  const amount = readPositiveDecimal(text);
  return amount && new BigNumber(amount).shiftedBy(-digits).toFixed();
}
