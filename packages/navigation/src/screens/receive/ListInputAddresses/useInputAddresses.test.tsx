/*
 * Tests, in an app opened with `openPhone`, that a second network still gets its missing address
 * if the first request was pending when the user switched.
 */
import type { CryptoCurrency } from "api";
import { expect, it } from "vitest";
import { openPhone } from "../../../testing/openPhone";

/** Adds a second network on which the wallet has no address yet. */
function addNetwork({ options, ...currency }: CryptoCurrency): CryptoCurrency {
  const added = options.currencies_in.slice(-1).map((entry) => ({ ...entry, network: "ton:main" }));
  return { ...currency, options: { ...options, currencies_in: [...options.currencies_in, ...added] } };
}

it("creates a missing address even if the user switches networks while another one is being created", async () => {
  const { root, server, show, settle } = await openPhone("demo");
  server.config({ currencies: root.currencyStore.getCryptoCurrencies()?.map(addNetwork) });
  const [wallet] = root.walletStore.getWalletsByCode("USDT");
  const open = (networkFilter: string) => show("ListInputAddresses", { walletId: wallet?.id, networkFilter });
  // Both networks are opened before the first request may finish. The hook starts no second
  // request while one is running, so "ton:main" has to be picked up after the release.
  const release = server.hold("wallets.addresses.create");
  await open("bsc:main");
  await open("ton:main");
  release();
  await settle();
  const networks = root.walletStore.getWalletById(wallet?.id)?.addresses.map(({ network }) => network);
  // The two existing addresses come first, then the new ones in the order in which their networks
  // were opened.
  expect(networks).toEqual(["tron:main", "ethereum:main", "bsc:main", "ton:main"]);
});
