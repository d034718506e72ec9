/*
 * Runs the phone layout on demo data with a wallet whose only address has no known network. It
 * opens the network sheet above the receive screen, picks another network, and expects the new
 * address to replace the old one.
 */
import { toISODateString } from "common";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

it("creates an address on the chosen network if the old address may be on another one", async () => {
  const { root, server, finish, reset, settle, click, sees } = await renderPhoneLayout("demo");
  const [wallet] = root.walletStore.getWalletsByCode("USDT");
  const old = wallet?.addresses[0];
  const answer = [{ ...wallet, addresses: [{ ...old, network: null }] }];
  server.fault({ target: "wallets.list", kind: "answer", answer, times: 100 });
  await act(() => finish(root.walletStore.refreshWallets()));
  const walletId = wallet?.id;
  const [addressNetwork, addressCurrency] = ["ethereum:main", "USDT"];
  // The receive screen has to lie directly below the sheet, because the hook looks at the previous
  // route to decide what a selection does.
  reset(
    "Root",
    {
      name: "ShowQrToReceiveCrypto",
      params: { walletId, address: old?.address, addressNetwork, addressCurrency },
    },
    {
      name: "PromptReceiveNetwork",
      params: { walletId, networkFilter: addressNetwork, currencyFilter: addressCurrency },
    },
  );
  await settle();
  expect(sees(old?.address ?? "")).toBe(true);
  const made = { ...old, address: "0xNew", network: null, created_at: toISODateString(root.time.now()) };
  // Added before the next fault is set up, so that the created wallet comes back with both
  // addresses.
  answer[0]?.addresses.push(made);
  server.fault({ target: "wallets.addresses.create", kind: "answer", answer: { wallet: answer[0] } });
  await click("blockchain_item_BNB_Smart_Chain");
  expect(["0xNew", old?.address ?? ""].map(sees)).toEqual([true, false]);
});
