/*
 * Looks up currencies and wallets, and creates wallets with their addresses. The lookups come in
 * pairs: the `find` variant returns undefined if nothing matches, and the `get` variant builds on
 * it and throws InvalidParams. A new wallet gets its addresses first and joins the account last.
 */
import type { CryptoCurrency, Id, NetworkEntry, Wallet } from "api";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { ApiError } from "./ApiError";
import { createUniqueTimestamp } from "./accounts";
import { generateAddress } from "./addresses";

export function findCurrency(server: Server, code: string): CryptoCurrency | undefined {
  return server.config.cryptoCurrencies.find((currency) => currency.code === code);
}

export function getCurrency(server: Server, code: string): CryptoCurrency {
  const currency = findCurrency(server, code);
  if (!currency) {
    throw new ApiError("InvalidParams", `Unknown currency ${code}`);
  }
  return currency;
}

export function findWallet(account: AccountState, id: Id | null | undefined): Wallet | undefined {
  return account.wallets.find((wallet) => wallet.id === id);
}

export function getWallet(account: AccountState, id: Id): Wallet {
  const wallet = findWallet(account, id);
  if (!wallet) {
    throw new ApiError("InvalidParams", `Unknown wallet ${id}`);
  }
  return wallet;
}

/** Finds a wallet and its account among all accounts. */
export function findWalletAndAccount(
  server: Server,
  fits: (wallet: Wallet) => boolean,
): { account: AccountState; wallet: Wallet } | undefined {
  // Goes through the accounts in order and stops at the first wallet that fits.
  for (const account of server.state.accounts.values()) {
    const wallet = account.wallets.find(fits);
    if (wallet) {
      return { account, wallet };
    }
  }
  return undefined;
}

/**
 * Compares the exact text, so upper and lower case matter.
 */
export function hasAddress(wallet: Wallet, address: string): boolean {
  return wallet.addresses.some((entry) => entry.address === address);
}

export function addAddress(
  server: Server,
  account: AccountState,
  wallet: Wallet,
  { network, name, default_type }: NetworkEntry,
  type = default_type,
): void {
  wallet.addresses.push({
    address: generateAddress(server.random, network, type),
    network,
    ...(type !== undefined && { type }),
    name,
    description: "",
    created_at: createUniqueTimestamp(server, account),
  });
}

/** Creates a wallet with addresses for receiving and for buying coins. */
export function addWallet(server: Server, account: AccountState, currency: string): Wallet {
  // Throws for an unknown currency before anything is stored. An existing wallet in the same
  // currency is no obstacle: a second call adds another one.
  const { options } = getCurrency(server, currency);
  const wallet: Wallet = { id: server.random.id(), currency, total: "0", is_visible: true, addresses: [] };
  // The set drops duplicates: if both defaults are the same network, the wallet gets one address
  // instead of two.
  for (const network of new Set([options.default_purchase_network, options.default_network])) {
    const entry = options.currencies_in.find((candidate) => candidate.network === network);
    // A network that isn't among the incoming ones is skipped, so a wallet can end up without
    // addresses.
    if (entry) {
      addAddress(server, account, wallet, entry);
    }
  }
  account.wallets.push(wallet);
  return wallet;
}

/**
 * Finds a network on which a coin can be sent. If `network` is given, only considers that one. `currency` can be the
 * currency code of the wallet or the coin's code on the network.
 */
export function findWithdrawalNetwork(
  server: Server,
  currency: string,
  network?: string,
): NetworkEntry | undefined {
  // Coins with withdrawals turned off are dropped first. If several entries match and no network
  // is given, the first in configuration order wins.
  return server.config.cryptoCurrencies
    .filter(({ options }) => options.withdraw)
    .flatMap(({ code, options }) =>
      options.currencies_out.filter((entry) => currency === code || currency === entry.currency),
    )
    .find((entry) => network === undefined || entry.network === network);
}
