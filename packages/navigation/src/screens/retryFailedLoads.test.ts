/*
 * Runs one test body against the states of four screens. Each case supplies a function that builds
 * its state on a fresh test root, and the body then refreshes that state twice: the first refresh
 * fails and has to raise the failure flag, the second succeeds and has to clear it.
 */
import type { LoadFailureFlag, Root } from "core";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { ExchangeFormBindingState } from "./exchange/PromptExchangeReceipt/ExchangeFormBindingState";
import { ReceiveCryptoAddressesBindingState } from "./receive/ListInputAddresses/ReceiveCryptoAddressesBindingState";
import { ReceiveCryptoBindingState } from "./receive/ShowQrToReceiveCrypto/ReceiveCryptoBindingState";
import { PromptOutputAddressBindingState } from "./send/form";

const NETWORK = { addressNetwork: "bitcoin:main", addressCurrency: "BTC" };

/**
 * The part that the four states share, and all that the test body relies on.
 */
interface State {
  readonly loadFailureFlag: LoadFailureFlag;
  refresh(): Promise<void>;
}

it.each<[screen: string, open: (root: Root, walletId: string, address: string) => State]>([
  ["send form", (root, walletId) => new PromptOutputAddressBindingState(root, { walletId })],
  ["exchange form", (root, walletIdFrom) => new ExchangeFormBindingState(root, { walletIdFrom })],
  [
    "receiving addresses",
    (root, walletId) => new ReceiveCryptoAddressesBindingState(root, walletId, "bitcoin:main"),
  ],
  [
    "receiving address",
    (root, walletId, address) => new ReceiveCryptoBindingState(root, { walletId, address, ...NETWORK }),
  ],
])("offers to load the %s again if the server rejects the request", async (_screen, open) => {
  const { root, server, signIn, finish } = await createTestRoot();
  await signIn("demo");
  const wallet = server.wallets({ account: "demo" }).find(({ currency }) => currency === "BTC");
  const state = open(root, wallet?.id ?? "", wallet?.addresses[0]?.address ?? "");
  // Applies to one request only, so the second refresh gets a normal answer.
  server.failNext("wallets.list");
  await finish(state.refresh());
  // A rejected request raises this flag too, not just a timeout.
  expect(state.loadFailureFlag.isTimeoutError).toBe(true);
  await finish(state.refresh());
  expect(state.loadFailureFlag.isTimeoutError).toBe(false);
});
