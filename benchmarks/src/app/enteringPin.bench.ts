import { createSandbox } from "sandbox";
import type { Result } from "../main";
import { median } from "../median";
import { enterPin, launch, openPhone, signInWithGoogle } from "./browser";
import { bundle } from "./bundles";
import { createLatencyProxy } from "./latencyProxy";

/** Milliseconds to the server, and as many back. */
const DISTANCE = 100;
const ROUNDS = 9;

/** As text, since what runs here is compiled for Node. Frames tell when something is really drawn. */
const NOTE_FIRST_ROW = `(() => {
  const look = () => {
    if (document.querySelector('[data-testid="coin-wallet-BTC"]')) {
      window.firstRowAt = Date.now();
    } else {
      requestAnimationFrame(look);
    }
  };
  requestAnimationFrame(look);
})()`;

/** From the PIN on its way to the server to the first wallet. One more answer to wait for breaks the limit. */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox({ appFolder: await bundle("app") });
  const server = await createLatencyProxy((await sandbox.listen()).url);
  const browser = await launch();
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const { context, page } = await openPhone(browser);
    server.setDelay(0);
    await page.goto(server.url);
    await signInWithGoogle(page, "demo");
    await page.evaluate(NOTE_FIRST_ROW);
    server.setDelay(DISTANCE);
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
      name: `app: milliseconds from the PIN to the first wallet, with the server ${DISTANCE} away`,
      ratio: median(times),
      limit: 1050,
    },
  ];
}
