/*
 * Checks that when two loads of the limits overlap, the older answer can't overwrite the newer
 * one.
 */
import { unwrap } from "common";
import { expect, it } from "vitest";
import { createTestRoot } from "../testing";
import { WalletLimitHelper } from ".";

it("keeps a newly created limit if an outdated answer arrives later", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("Ann");
  const client = root.tovrinWalletJsonRpcClient;
  const walletId = server.wallets({ account: "Ann" })[0]?.id ?? "";
  const limits = new WalletLimitHelper(root);
  server.fault({ target: "wallets.limits", kind: "delay", ms: 500 });
  const slowLoad = limits.refresh();
  // Lets the slow load send its request before the limit is created.
  await tick(0);
  await unwrap(
    client.call("wallets.limits.create", { wallet_id: walletId, limit: "2", limit_period: "daily" }),
  );
  // Starts after the slow load but finishes first, so the slow answer is already outdated when it
  // arrives.
  await limits.refresh();
  expect(limits.getCurrentRemainingLimit(walletId)).toBe("2");
  await tick(500);
  await slowLoad;
  expect(limits.getCurrentRemainingLimit(walletId)).toBe("2");
});
