import BigNumber from "bignumber.js";
import { readPositiveDecimal } from "../money";
import {
  type CryptoProtocol,
  KNOWN_CRYPTO_PROTOCOLS,
  NETWORKS_OF_PROTOCOLS,
  parseCryptoUri,
} from "./cryptoUri";
import { type Path, PathImpl, type PathParams } from "./Path";

/** The value of each kind is its currency code in lower case. */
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

/** The currency to send there, unless something else, as an open send form, tells which. */
export function getCurrencyCode({ code, kind }: ParsedAddress): string | undefined {
  return code ?? (kind && getCurrencyCodeByAddressKind(kind));
}

export interface ParsedAddress {
  /** The recipient's, or the text itself when it is no address that we know. */
  address: string;
  /** In whole coins. */
  amount?: string;
  /** The memo by which the recipient knows whose money it is. */
  comment?: string;
  network?: string;
  /** Set together with `finished`, when it is an address that we know. */
  kind?: AddressKind;
  /** The currency that the text names. An address alone names none: tokens are sent there, too. */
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

/** An address there takes the coin and all its tokens. Only an amount or a network tells that the coin is meant. */
const SHARED_PROTOCOLS: readonly CryptoProtocol[] = ["ethereum", "tron"];

const BARE_ADDRESSES: readonly [AddressKind, RegExp][] = [
  [AddressKind.Btc, /^(?:[13][a-z\d]{25,34}|bc1[a-z\d]+)$/i],
  [AddressKind.Trx, /^T[a-z\d]{33}$/i],
  [AddressKind.Ton, /^(?:EQ|UQ)[\w-]{46}$/],
  [AddressKind.Eth, /^0x[\da-f]{40}$/i],
];

const ETHEREUM = "ethereum:main";

/** Tokens on Ethereum by their contract, in lower case. */
const TOKENS: ReadonlyMap<string, { kind: AddressKind; digits: number }> = new Map([
  ["0xdac17f958d2ee523a2206206994597c13d831ec7", { kind: AddressKind.Usdt, digits: 6 }],
]);

/** Reads what was scanned, pasted or opened: a payment link or an address. */
export class AddressParserImpl {
  parse(text: string): ParsedAddress {
    const uri = parseCryptoUri(text.trim());
    // Codes for scanning often hold capital letters only.
    const protocol = KNOWN_CRYPTO_PROTOCOLS.find((known) => known === uri?.protocol.toLowerCase());
    return uri && protocol ? readPaymentLink(protocol, PathImpl.parse(uri.rest)) : readBareAddress(text);
  }
}

function readBareAddress(text: string): ParsedAddress {
  const { pathname, params } = PathImpl.parse(text.trim());
  const [address = "", ...others] = pathname;
  const [kind] = BARE_ADDRESSES.find(([, pattern]) => pattern.test(address)) ?? [];
  return kind && others.length === 0
    ? // Without a currency, also where there is an amount: codes for tokens look the same.
      { address, amount: toCoins(params?.amount), comment: readComment(params), kind, finished: true }
    : { address: text };
}

function readPaymentLink(protocol: CryptoProtocol, { pathname, params }: Path): ParsedAddress {
  const [target = "", second] = pathname;
  // "0xAbc@1" names the chain too.
  const [address = "", chain = "1"] = target.split("@");
  const comment = readComment(params);
  if (protocol === "ethereum" && second) {
    return readContractCall(address, chain === "1" && second === "transfer", params);
  }
  if (protocol === "ethereum" && chain !== "1") {
    // The amount counts the coin of another chain.
    return { address };
  }
  if (protocol === "ton" && target === "transfer") {
    const recipient = second ?? "";
    // With this key it is not TON that is to be sent, but a token.
    return params?.jetton
      ? { address: recipient, comment }
      : finish(AddressKind.Ton, { address: recipient, amount: toCoins(params?.amount, 9), comment });
  }
  // Only links in the history of scans have `net`. Empty, it says that the payment names no network.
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

/** The address in front is that of a contract, and what is sent there is lost. */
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

/** `digits`: how many decimals of a coin the amount counts as whole numbers. */
function toCoins([text]: readonly (string | null)[] = [], digits = 0): string | undefined {
  const amount = readPositiveDecimal(text);
  return amount && new BigNumber(amount).shiftedBy(-digits).toFixed();
}
