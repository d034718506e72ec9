import type { CDPSession, Page } from "playwright-core";
import { createSandbox, type Sandbox } from "sandbox";
import { signIn, type TestClient } from "sandbox/src/testing";
import type { Result } from "../main";
import { enterPin, launch, openPhone, signInWithGoogle } from "./browser";
import { bundle } from "./bundles";

const ACCOUNT = "demo";
const WALLETS = 1_000;
const ROUNDS = 10;

async function addWallets(client: TestClient, sandbox: Sandbox): Promise<void> {
  for (let count = sandbox.control.wallets({ account: ACCOUNT }).length; count < WALLETS; count += 1) {
    await client.call("wallets.create", { currency: "ETH", name: "" });
  }
}

async function enterApp(page: Page): Promise<void> {
  await signInWithGoogle(page, ACCOUNT);
  await enterPin(page);
  await page.getByTestId("coin-wallet-BTC").first().waitFor();
  await page.getByText("Total Balance").waitFor();
}

/** Ends the app's session from another device, as there is no button for it on the way yet. */
async function signOut(page: Page, otherDevice: TestClient): Promise<void> {
  const sessions = await otherDevice.call("sessions.list");
  for (const { id, is_current_session, has_active_connection } of sessions) {
    if (!is_current_session && has_active_connection) {
      await otherDevice.call("sessions.delete", { session_id: id });
    }
  }
  await page.getByRole("button", { name: "CONTINUE" }).click();
  await page.getByTestId("login-btn").waitFor();
}

async function measureHeap(page: Page, devTools: CDPSession): Promise<number> {
  // The list goes on drawing rows below the window for a while.
  await page.waitForTimeout(2000);
  await devTools.send("HeapProfiler.collectGarbage");
  const { usedSize } = await devTools.send("Runtime.getHeapUsage");
  return usedSize;
}

/** What one user leaves behind must not grow with the next. */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox({ appFolder: await bundle("app") });
  const { url } = await sandbox.listen();
  const otherDevice = await signIn(sandbox, ACCOUNT);
  await addWallets(otherDevice, sandbox);
  // Optimised code piles up for a while and would count as well.
  const browser = await launch(["--js-flags=--no-opt --no-maglev --no-sparkplug"]);
  const { page, devTools } = await openPhone(browser);
  await page.goto(url);
  await enterApp(page);
  const heaps: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await signOut(page, otherDevice);
    await enterApp(page);
    heaps.push(await measureHeap(page, devTools));
  }
  const [first = Number.NaN] = heaps;
  const last = heaps.at(-1) ?? Number.NaN;
  await Promise.all([browser.close(), sandbox.close()]);
  return [
    {
      name: "app: memory after ten sign-outs and sign-ins with 1,000 wallets, against the first",
      ratio: last / first,
      limit: 1.05,
    },
  ];
}
