/*
 * Tests the affiliate state against a test server: the sums of the rewards, the link with and
 * without the user's code, the result of a failed load, and the count of friends. Each test signs
 * in to the demo account and creates its own state, which loads nothing until `init` is called.
 */
import type { Transaction } from "api";
import { toISODateString } from "common";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { AffiliateProgramBindingState } from "./AffiliateProgramBindingState";
import { landingInvitation } from "./invitations";

const HOUR = 3_600_000;
const WEEK = 7 * 24 * HOUR;

async function open() {
  const app = await createTestRoot();
  await app.signIn("demo");
  const state = new AffiliateProgramBindingState(app.root);
  return { ...app, state };
}

it("calculates the user's rewards for the last week and the last month", async () => {
  const { root, server, state } = await open();
  // The rewards below read the wallet's id from the store, so the wallets must be loaded first.
  // Otherwise, `to_wallet_id` would be `null`.
  await root.walletStore.refreshWallets();
  // `age` is in milliseconds before now and also serves as the id, so rewards in one answer need
  // different ages.
  const reward = (age: number, to_amount: string, to_currency = "ZRQ"): Transaction => ({
    id: String(age),
    created_at: toISODateString(Date.now() - age),
    type: "referral_incoming",
    info: {},
    front_info: {},
    from_wallet_id: null,
    from_currency: to_currency,
    from_amount: to_amount,
    to_wallet_id: root.walletStore.getWalletsByCode("ZRQ")[0]?.id ?? null,
    to_currency,
    to_amount,
  });
  // Only the reward that is an hour short of a week counts for the last week. The one that is
  // exactly a week old doesn't, because the state compares with `>`.
  server.fault({
    target: "wallets.transactions",
    kind: "answer",
    answer: {
      items: [reward(WEEK - HOUR, "0.1"), reward(WEEK, "0.2"), reward(2 * WEEK, "5", "ETH")],
      total: 3,
    },
  });
  await state.init({});
  expect([state.lastWeekEarnings, state.lastMonthEarnings, state.haveStatistic]).toEqual([
    "0.1 ZRQ",
    "5.3 ZRQ",
    true,
  ]);
  // The start is one calendar month before now, so this date requires the test clock to stand at
  // 15 January 2025.
  expect(server.calls("wallets.transactions")[0]?.params).toMatchObject({
    date_from: "2024-12-15T12:00:00.000Z",
    types: ["referral_incoming"],
  });
  // The earnings and the code stay if a later load fails or finds no rewards.
  server.failNext("accounts.advert_code");
  await state.init({});
  expect([state.lastMonthEarnings, state.advertId]).toEqual(["5.3 ZRQ", "DEMO"]);
});

it("returns an invitation link without the user's code if the code can't be loaded", async () => {
  const { server, state } = await open();
  expect(state.getLink(landingInvitation)).toBeUndefined();
  server.failNext("accounts.advert_code");
  // The elements are evaluated in order, so the link is read after the failed load has ended.
  expect([await state.init({}), state.getLink(landingInvitation)]).toEqual([false, landingInvitation.page]);
  await state.init({});
  expect(state.getLink(landingInvitation)).toMatch(/\/DEMO$/);
});

it("reports a failed load if the rewards can't be loaded, so that the app tries again", async () => {
  const { server, state } = await open();
  server.failNext("wallets.transactions");
  expect([await state.init({}), await state.init({})]).toEqual([false, true]);
});

it("counts invited friends as soon as they join, even before the user gets a reward", async () => {
  const { server, state, tick } = await open();
  await state.init({});
  expect([state.haveStatistic, state.isLoading]).toEqual([false, false]);
  server.account({ account: "demo", patch: { referrals_count: 2 } });
  await tick(0);
  // There are still no rewards, so the two friends alone make the statistics appear, and the
  // missing earnings are formatted as zero.
  expect([state.haveStatistic, state.referrals, state.lastMonthEarnings]).toEqual([true, 2, "0 ZRQ"]);
});
