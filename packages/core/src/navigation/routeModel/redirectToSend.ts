import {
  AddressParserImpl,
  getCurrencyCode,
  KNOWN_CRYPTO_PROTOCOLS,
  type Path,
  parseCryptoUri,
  readPositiveDecimal,
} from "common";

export interface RedirectToSendParams {
  crypto?: string;
  address: string;
  amount?: string;
  addressNetwork?: string;
  minFreeWithdrawAmount?: string;
  /**
   * The whole payment link. Only set if the link has a comment, which the other parameters don't contain, or if it may
   * be a token transfer.
   */
  externalFrom?: string;
}

/** Why a scanned QR code or a payment link didn't open the send form. */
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

/**
 * After the route's name, the path contains either "currency/address/amount/network" or "address//amount/network".
 * Links may end with the smallest amount that can be sent for free.
 */
export const redirectToSendPlaces = {
  read({ pathname }: Path): RedirectToSendParams | undefined {
    const [, first, second, amountText, addressNetwork, minFreeWithdrawAmount] = pathname;
    if (first === undefined) {
      return undefined;
    }
    const amount = readPositiveDecimal(amountText);
    return {
      ...(second ? { ...(first && { crypto: first.toUpperCase() }), address: second } : { address: first }),
      ...(amount && { amount }),
      // Ignore "undefined", which some links contain instead of a network.
      ...(addressNetwork && addressNetwork !== "undefined" && { addressNetwork }),
      ...(minFreeWithdrawAmount && { minFreeWithdrawAmount }),
    };
  },

  write({ crypto, address, amount = "", addressNetwork = "" }: RedirectToSendParams): string[] {
    const places = [...(crypto ? [crypto, address] : [address, ""]), amount, addressNetwork];
    return places.slice(0, places.findLastIndex((place) => place !== "") + 1);
  },
};

/**
 * Whether a link may be a token transfer. The first address in such a link is the token's contract, and money that is
 * sent to the contract is lost.
 */
export function isTokenTransferLink(text: string): boolean {
  return text.includes("transfer");
}

/** Converts a payment link, such as "bitcoin:1Abc?amount=0.5", to the parameters for the send form. */
export function parseRedirectToSendRouteParamsFromUri(text: string): RedirectToSendParams | undefined {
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
    ...((isTokenTransferLink(text) || link.comment) && { externalFrom: text }),
  };
}
