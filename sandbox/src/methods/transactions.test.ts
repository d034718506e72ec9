/*
 * Tests the transaction history and the statements made from it, using the sandbox's prepared
 * accounts. The first test compares filtered pages with selections that it makes itself from the
 * full history, the second recalculates wallet balances, and the third follows a download token
 * until it expires.
 */
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { ManualClock, signIn } from "../testing";

it("returns the transactions that match a filter, page by page and newest first", async () => {
  const sandbox = createSandbox();
  const client = await signIn(sandbox, "demo");
  const [bitcoin, savings, ether, tether] = await client.call("wallets.list", {});
  if (!bitcoin || !savings || !ether || !tether) {
    throw new Error("The demo account lacks wallets");
  }
  const everything = await client.call("wallets.transactions", {});
  expect(everything.total).toBe(45);
  const times = everything.items.map(({ created_at }) => created_at);
  // Removing duplicates before sorting makes this fail if two transactions share a time. Paging
  // depends on that, since the time of a page's last item is the cursor for the next page.
  expect(times).toEqual([...new Set(times)].sort().reverse());

  // An absent wallet filter selects everything, while an empty one selects nothing. Times run from
  // newest to oldest and both date bounds are inclusive, so the range from times[8] to times[2]
  // covers the indexes 2 to 8, which is slice(2, 9).
  const selections = [
    { query: {}, expected: everything.items },
    { query: { wallets_ids: [] }, expected: [] },
    {
      query: { wallets_ids: [savings.id, tether.id] },
      expected: everything.items.filter(({ from_wallet_id: from, to_wallet_id: to }) =>
        [savings.id, tether.id].some((id) => id === from || id === to),
      ),
    },
    {
      query: { wallets_ids: [tether.id, savings.id], direction: "from" as const },
      expected: everything.items.filter(({ from_wallet_id }) => from_wallet_id === tether.id),
    },
    {
      query: { types: ["withdraw" as const], date_from: times[8], date_to: times[2] },
      expected: everything.items.slice(2, 9).filter(({ type }) => type === "withdraw"),
    },
  ];
  for (const { query, expected } of selections) {
    const received = [];
    let page = await client.call("wallets.transactions", { ...query, limit: 4 });
    expect(page.total).toBe(expected.length);
    while (page.items.length > 0) {
      received.push(...page.items);
      // The total counts the matches from the current page onwards, not those of the whole query.
      // With 45 matches and pages of 4 it is 45, then 41, then 37, down to 1 on the twelfth page.
      expect(page.total).toBe(expected.length - received.length + page.items.length);
      const last_ts = page.items.at(-1)?.created_at;
      page = await client.call("wallets.transactions", { ...query, limit: 4, last_ts });
    }
    // Asking beyond the last item gives an empty page and no error. A query without matches gets
    // here without entering the loop.
    expect(page).toEqual({ items: [], total: 0 });
    expect(received).toEqual(expected);
  }

  // The server remembers the results of earlier queries, and must add new transactions to them.
  const { id } = sandbox.control.deposit({ wallet_id: savings.id, amount: "0.1" });
  const { items } = await client.call("wallets.transactions", { wallets_ids: [savings.id], limit: 1 });
  expect(items.map((transaction) => transaction.id)).toEqual([id]);
});

it("keeps the balance of each wallet equal to the sum of its transactions", async () => {
  const sandbox = createSandbox();
  for (const account of ["demo", "life"]) {
    const client = await signIn(sandbox, account);
    const { items } = await client.call("wallets.transactions", {});
    for (const { id, total } of await client.call("wallets.list", {})) {
      // Money that arrives is added and money that leaves is subtracted, so an exchange between
      // two wallets of the account counts in both.
      const sum = items.reduce(
        (balance, { from_wallet_id, from_amount, to_wallet_id, to_amount }) =>
          balance +
          (to_wallet_id === id ? Number(to_amount) : 0) -
          (from_wallet_id === id ? Number(from_amount) : 0),
        0,
      );
      // The sum uses floating-point numbers, so tiny rounding differences are tolerated.
      expect(Number(total)).toBeCloseTo(sum, 6);
    }
  }
});

it("lets users download a statement for one hour, and only with its token", async () => {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  const client = await signIn(sandbox, "demo");
  const [wallet] = await client.call("wallets.list", {});
  // The offset makes this 23:00 UTC on the last day of 2029, which covers a date that isn't given
  // in UTC.
  const order = { wallets_ids: [wallet?.id ?? ""], date_to: "2030-01-01T00:00:00+01:00" };
  const { token } = await client.call("wallets.transactions.report_token.create", order);
  const download = (query: string) => sandbox.fetch(`http://sandbox/api/v1/reports?${query}`);

  const statement = await download(`token=${token}&account_id=demo`);
  expect(statement.headers.get("content-type")).toBe("application/pdf");
  // Looks for the start and end marks of a PDF file and for one amount, which must be readable as
  // plain text between them.
  expect(await statement.text()).toMatch(/^%PDF-[\s\S]*-0\.002 BTC[\s\S]*%%EOF/);
  // A missing token, an empty one and a valid one used with another account all give the same
  // status.
  for (const query of ["", `token=&account_id=demo`, `token=${token}&account_id=life`]) {
    expect((await download(query)).status).toBe(404);
  }
  // One minute past the hour, the request that worked before no longer finds the statement.
  clock.advance(61 * 60_000);
  expect((await download(`token=${token}&account_id=demo`)).status).toBe(404);
  await expect(
    client.call("wallets.transactions.report_token.create", { ...order, wallets_ids: [] }),
  ).rejects.toMatchObject({ code: 3009 });
});
