import { createSandbox } from "sandbox";
import type { Result } from "../main";
import { median } from "../median";
import { enterPin, launch, openPhoneSizedPage, signInWithGoogle } from "./browser";
import { bundle } from "./bundles";
import { createLatencyProxy } from "./latencyProxy";

/** Milliseconds that data takes in each direction between the phone and the server. */
const LATENCY = 100;
const ROUNDS = 9;

/**
 * Records when the first wallet has been rendered. This code runs in the browser. It's a string, because functions in
 * this file are compiled for Node.
 */
const RECORD_FIRST_ROW = `(() => {
  const look = () => {
    if (document.querySelector('[data-testid="coin-wallet-BTC"]')) {
      window.firstRowAt = Date.now();
    } else {
      requestAnimationFrame(look);
    }
  };
  requestAnimationFrame(look);
})()`;

/**
 * Measures the time from sending the PIN to rendering the first wallet. The benchmark fails if a change adds another
 * round trip to the server.
 */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox({ appFolder: await bundle("app") });
  const server = await createLatencyProxy((await sandbox.listen()).url);
  const browser = await launch();
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const { context, page } = await openPhoneSizedPage(browser);
    server.setDelay(0);
    await page.goto(server.url);
    await signInWithGoogle(page, "demo");
    await page.evaluate(RECORD_FIRST_ROW);
    server.setDelay(LATENCY);
    const sending = page.waitForRequest(/auth\/sign_in$/);
    await enterPin(page);
    await sending;
    const sentAt = Date.now();
    const firstRowAt = await page.waitForFunction("window.firstRowAt");
    times.push(Number(await firstRowAt.jsonValue()) - sentAt);
    await context.close();
  }
  await browser.close();
  server.close();
  await sandbox.close();
  return [
    {
      name: `app: milliseconds from sending the PIN to the first wallet, with a latency of ${LATENCY} each way`,
      ratio: median(times),
      limit: 1050,
    },
  ];
}
