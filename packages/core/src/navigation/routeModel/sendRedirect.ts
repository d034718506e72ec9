import {
  CRYPTO_PROTOCOL_TO_CODE_MAP,
  KNOWN_CRYPTO_PROTOCOLS,
  type Path,
  PathImpl,
  parseCryptoUri,
} from "common";
import { readPositiveDecimal } from "./routeParams";

export interface SendRedirectParams {
  crypto?: string;
  address: string;
  amount?: string;
  addressNetwork?: string;
  minFreeWithdrawAmount?: string;
  /** The whole payment link of a token transfer, which says more than the other values. */
  externalFrom?: string;
}

/** currency / address / amount / network, or address / nothing / amount / network. */
export const sendRedirectPlaces = {
  read({ pathname }: Path): SendRedirectParams | undefined {
    const [, first, second, amount, addressNetwork, minFreeWithdrawAmount] = pathname;
    if (first === undefined) {
      return undefined;
    }
    return {
      ...(second ? { ...(first && { crypto: first.toUpperCase() }), address: second } : { address: first }),
      ...(amount && { amount }),
      ...(addressNetwork && { addressNetwork }),
      ...(minFreeWithdrawAmount && { minFreeWithdrawAmount }),
    };
  },

  write({ crypto, address, amount = "", addressNetwork = "" }: SendRedirectParams): string[] {
    const places = [...(crypto ? [crypto, address] : [address, ""]), amount, addressNetwork];
    return places.slice(0, places.findLastIndex((place) => place !== "") + 1);
  },
};

/** Turns a payment link of another wallet, such as "bitcoin:1Abc?amount=0.5", into the way to the send form. */
export function parseRedirectToSendRouteParamsFromUri(text: string): SendRedirectParams | undefined {
  const uri = parseCryptoUri(text);
  const protocol = KNOWN_CRYPTO_PROTOCOLS.find((known) => known === uri?.protocol);
  if (!uri || !protocol) {
    return undefined;
  }
  const crypto = CRYPTO_PROTOCOL_TO_CODE_MAP[protocol];
  const { pathname, params } = PathImpl.parse(uri.rest);
  const amount = readPositiveDecimal(params?.amount?.[0]);
  return {
    crypto,
    address: pathname[0] ?? "",
    ...(amount && { amount }),
    ...(crypto === "USDT" && { addressNetwork: "ethereum:main" }),
    ...(text.includes("transfer") && { externalFrom: text }),
  };
}
