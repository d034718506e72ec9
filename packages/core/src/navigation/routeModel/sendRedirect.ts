import {
  AddressParserImpl,
  getCurrencyCode,
  KNOWN_CRYPTO_PROTOCOLS,
  type Path,
  parseCryptoUri,
  readPositiveDecimal,
} from "common";

export interface SendRedirectParams {
  crypto?: string;
  address: string;
  amount?: string;
  addressNetwork?: string;
  minFreeWithdrawAmount?: string;
  /** The whole payment link, where it says more than the other values. */
  externalFrom?: string;
}

/** Why a scanned code or a payment link did not lead to the send form. */
export enum AddressRedirectError {
  NoCryptoCode,
  NetworkError,
  UnsupportedCrypto,
  MultipleWallets,
  NoWallet,
  EmptyAddress,
  CannotBePerformedOnUserAddress,
  AddressInvalid,
  Aborted,
}

/** currency / address / amount / network, or address / nothing / amount / network. */
export const sendRedirectPlaces = {
  read({ pathname }: Path): SendRedirectParams | undefined {
    const [, first, second, amountText, addressNetwork, minFreeWithdrawAmount] = pathname;
    if (first === undefined) {
      return undefined;
    }
    const amount = readPositiveDecimal(amountText);
    return {
      ...(second ? { ...(first && { crypto: first.toUpperCase() }), address: second } : { address: first }),
      ...(amount && { amount }),
      // Some sites write links from a template, whether there is a network or not.
      ...(addressNetwork && addressNetwork !== "undefined" && { addressNetwork }),
      ...(minFreeWithdrawAmount && { minFreeWithdrawAmount }),
    };
  },

  write({ crypto, address, amount = "", addressNetwork = "" }: SendRedirectParams): string[] {
    const places = [...(crypto ? [crypto, address] : [address, ""]), amount, addressNetwork];
    return places.slice(0, places.findLastIndex((place) => place !== "") + 1);
  },
};

/** Such links name the token's contract first. What is sent there is lost. */
export function isTransferLink(text: string): boolean {
  return text.includes("transfer");
}

/** Turns a payment link of another wallet, such as "bitcoin:1Abc?amount=0.5", into the way to the send form. */
export function parseRedirectToSendRouteParamsFromUri(text: string): SendRedirectParams | undefined {
  const protocol = parseCryptoUri(text)?.protocol;
  if (!KNOWN_CRYPTO_PROTOCOLS.some((known) => known === protocol)) {
    return undefined;
  }
  const link = new AddressParserImpl().parse(text);
  const crypto = getCurrencyCode(link);
  return {
    ...(crypto && { crypto }),
    address: link.address,
    ...(link.amount && { amount: link.amount }),
    ...(link.network && { addressNetwork: link.network }),
    ...((isTransferLink(text) || link.comment) && { externalFrom: text }),
  };
}
