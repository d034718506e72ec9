/*
 * Tests that opening the list on a network without an address creates one there, even after a
 * switch of networks or a lost connection, and that no needless one is created. Each test starts
 * with `openWallet`, opens the list with one or more network filters, and then compares the
 * networks of the wallet's addresses.
 */
import type { CryptoCurrency } from "api";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

/** Adds a network, because the first test needs two networks on which the wallet has no address yet. */
function addNetwork({ options, ...currency }: CryptoCurrency): CryptoCurrency {
  // Copies the last entry under another network. Without entries, `slice` returns an empty array
  // and nothing is added.
  const added = options.currencies_in.slice(-1).map((entry) => ({ ...entry, network: "ton:main" }));
  return { ...currency, options: { ...options, currencies_in: [...options.currencies_in, ...added] } };
}

async function openWallet() {
  const { root, server, show, settle, network, connect } = await renderPhoneLayout("demo");
  server.config({ currencies: root.currencyStore.getCryptoCurrencies()?.map(addNetwork) });
  const [wallet] = root.walletStore.getWalletsByCode("USDT");
  return {
    server,
    settle,
    network,
    connect,
    open: (networkFilter: string) => show("ListInputAddresses", { walletId: wallet?.id, networkFilter }),
    // Looks the wallet up again on each call, so that addresses created in the meantime are
    // included.
    getNetworks: () => root.walletStore.getWalletById(wallet?.id)?.addresses.map(({ network }) => network),
  };
}

it("creates a missing address even if the user switches networks while another address is being created", async () => {
  const { server, settle, open, getNetworks } = await openWallet();
  // Keeps the request for "bsc:main" pending during the switch to "ton:main". Otherwise it could
  // finish first, and the two wouldn't overlap.
  const release = server.hold("wallets.addresses.create");
  await open("bsc:main");
  await open("ton:main");
  release();
  await settle();
  expect(getNetworks()).toEqual(["tron:main", "ethereum:main", "bsc:main", "ton:main"]);
});

it("doesn't create an address when the user switches to a network that already has one", async () => {
  const { server, open, getNetworks } = await openWallet();
  // The failure is meant for "bsc:main". A needless request for "tron:main" would then succeed and
  // show up as an additional entry.
  server.failNext("wallets.addresses.create");
  await open("bsc:main");
  await open("tron:main");
  expect(getNetworks()).toEqual(["tron:main", "ethereum:main"]);
});

it("creates a missing address as soon as the app is connected again", async () => {
  const { network, connect, settle, open, getNetworks } = await openWallet();
  act(() => network.disconnect());
  await open("bsc:main");
  await act(connect);
  await settle();
  expect(getNetworks()).toEqual(["tron:main", "ethereum:main", "bsc:main"]);
});
