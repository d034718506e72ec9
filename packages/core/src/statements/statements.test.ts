/*
 * Checks how statements are shared, downloaded and opened on a simulated phone. `start` signs in,
 * and `order` requests a statement, which gives the helper the token that identifies it. The
 * report's actions use the token that is current when they start, so the tests replace it through
 * another order, another user or a sign-out, and expect that results for the old one are dropped.
 * `tick` moves the clock, on which the file names and the expiry of tokens depend.
 */
import { expect, it } from "vitest";
import { createTestRoot, type TestRoot } from "../testing";

async function start() {
  // Tokens live for 60,000 ms, so a test can outlast one with a single `tick`.
  const phone = await createTestRoot({ numbers: { statementTokenLife: 60_000 } });
  await phone.signIn("demo");
  return { ...phone, report: phone.root.transactionReport };
}

function order({ root, server }: TestRoot, account = "demo"): Promise<boolean> {
  return root.transactionReportHelper.generateMultipleTransactionReports({
    wallets_ids: server.wallets({ account }).map(({ id }) => id),
    date_to: "2025-01-15T23:59:59+01:00",
  });
}

it("shares a statement, downloads it, and opens the downloaded file", async () => {
  const phone = await start();
  const { network, report, root } = phone;
  const log: string[] = [];
  network.io.domain.listen((event) => log.push(JSON.stringify(event)));
  expect(await order(phone)).toBe(true);

  await report.shareReport();
  expect(network.sharedFiles).toEqual(["tovrinwallet-report-2025-01-15-12-00-00.pdf"]);
  expect(report.isCanOpenFile).toBe(false);

  // File names contain the time in seconds, so this step gives the download its own name, ending
  // in 12-00-01 instead of 12-00-00.
  await phone.tick(1000);
  // Simulate a double tap.
  await Promise.all([report.downloadReport(), report.downloadReport()]);
  // The two files are the shared one and the downloaded one.
  expect([report.isCanOpenFile, report.isLoading, network.files.size]).toEqual([true, false, 2]);
  await report.openReport();
  expect(network.openedFiles).toEqual(["tovrinwallet-report-2025-01-15-12-00-01.pdf"]);
  expect(network.files.get(network.openedFiles[0] ?? "")).toContain("%PDF");
  expect(JSON.stringify(log)).not.toContain(root.transactionReportHelper.token);
});

it.each<[string, (phone: TestRoot) => Promise<unknown>]>([
  ["another statement was requested", order],
  [
    "the request for another statement has failed",
    (phone) => phone.root.transactionReportHelper.generateSingleTransactionReport({ transactionId: "?" }),
  ],
  [
    "another user has signed in",
    async (phone) => {
      await phone.signIn("life");
      await order(phone, "life");
    },
  ],
])("doesn't open the previous statement after %s", async (_case, act) => {
  const phone = await start();
  await order(phone);
  await phone.report.downloadReport();
  await act(phone);
  expect(phone.report.isCanOpenFile).toBe(false);
  // `openReport` compares the tokens itself, so it does nothing even if a caller ignores
  // `isCanOpenFile`.
  await phone.report.openReport();
  expect(phone.network.openedFiles).toEqual([]);
});

it("waits until the user has returned to the app before it shares a statement", async () => {
  const phone = await start();
  const { leave, returnToApp, network, report, root, tick, finish } = phone;
  await order(phone);
  leave();
  // Don't await this here: it can't settle before `returnToApp`.
  const sharing = report.shareReport();
  await tick(1000);
  expect([network.files.size, network.sharedFiles]).toEqual([1, []]);
  returnToApp();
  await sharing;
  expect(network.sharedFiles).toHaveLength(1);

  // The user signs out during this second share, so the count stays at 1.
  const late = report.shareReport();
  await finish(root.authClient.signOut());
  await late;
  expect(network.sharedFiles).toHaveLength(1);
});

it("reports an error if a statement can't be created or downloaded", async () => {
  const phone = await start();
  const { report, root, server } = phone;
  const helper = root.transactionReportHelper;
  const nothing = { wallets_ids: [], date_to: "2025-01-15T23:59:59+01:00" };
  expect(await helper.generateMultipleTransactionReports(nothing)).toBe(false);
  expect(helper.error).toBe("No transactions matching your query");

  // A second request replaces the first one, regardless of which is answered last.
  const release = server.hold("wallets.transactions.report_token.create");
  // Both requests are pending when the answers are released. The first one still returns `false`,
  // but its error must not show up in the helper, because the second one has replaced it.
  const orders = [helper.generateMultipleTransactionReports(nothing), order(phone)];
  await phone.tick(0);
  release();
  expect(await Promise.all(orders)).toEqual([false, true]);
  expect([helper.error, helper.isLoading]).toEqual([undefined, false]);

  // 61,000 ms exceed the token's life of 60,000 ms, so the download fails.
  await phone.tick(61_000);
  await report.downloadReport();
  expect([report.isError, report.isCanOpenFile]).toEqual([true, false]);
  // The new token differs from the failed one, which is enough to make `isError` false.
  await order(phone);
  expect(report.isError).toBe(false);
  await report.downloadReport();
  expect(report.isCanOpenFile).toBe(true);
});
