import type { CDPSession, Page } from "playwright-core";
import { createSandbox, type Sandbox } from "sandbox";
import { signIn } from "sandbox/src/testing";
import type { Result } from "../main";
import { enterPin, launch, openPhoneSizedPage, press, signInWithGoogle } from "./browser";
import { bundle } from "./bundles";

const ACCOUNT = "demo";
const WALLETS = 1_000;
const ROUNDS = 10;

async function addWallets(sandbox: Sandbox): Promise<void> {
  const client = await signIn(sandbox, ACCOUNT);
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

async function signOut(page: Page): Promise<void> {
  await press(page.getByTestId("main-burger-btn"));
  await press(page.getByTestId("menu-logout"));
  await press(page.getByRole("button", { name: "Yes" }));
}

async function measureHeap(page: Page, devTools: CDPSession): Promise<number> {
  // Wait, because the list continues to render rows outside the visible area for a while.
  await page.waitForTimeout(2000);
  await devTools.send("HeapProfiler.collectGarbage");
  const { usedSize } = await devTools.send("Runtime.getHeapUsage");
  return usedSize;
}

/** Checks that the memory in use doesn't grow each time the user signs out and in again. */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox({ appFolder: await bundle("app") });
  const { url } = await sandbox.listen();
  await addWallets(sandbox);
  // Turn off optimizations, because optimized code accumulates for a while and would be measured, too.
  const browser = await launch(["--js-flags=--no-opt --no-maglev --no-sparkplug"]);
  const { page, devTools } = await openPhoneSizedPage(browser);
  await page.goto(url);
  await enterApp(page);
  const heaps: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await signOut(page);
    await enterApp(page);
    heaps.push(await measureHeap(page, devTools));
  }
  const [first = Number.NaN] = heaps;
  const last = heaps.at(-1) ?? Number.NaN;
  await Promise.all([browser.close(), sandbox.close()]);
  return [
    {
      name: "app: memory after signing out and in ten times with 1,000 wallets, compared to the first time",
      ratio: last / first,
      limit: 1.05,
    },
  ];
}
