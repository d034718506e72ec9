import { createSandbox, type Sandbox } from "sandbox";
import { signIn } from "sandbox/src/testing";
import type { Result } from "../main";
import { median } from "../median";

const ROUNDS = 20_000;

type LoadPage = () => Promise<unknown>;

/** Creates a history with `length` transactions, and returns a function that requests a page from the middle of it. */
async function createHistory(sandbox: Sandbox, account: string, length: number): Promise<LoadPage> {
  const wallet = sandbox.control.wallets({ account })[0];
  if (!wallet) {
    throw new Error("The new account has no wallets");
  }
  let middle = "";
  for (let count = 0; count < length; count += 1) {
    const { created_at } = sandbox.control.deposit({ wallet_id: wallet.id, amount: "0.001" });
    middle = count === Math.floor(length / 2) ? created_at : middle;
  }

  const client = await signIn(sandbox, account);
  return () => client.call("wallets.transactions", { limit: 20, last_ts: middle });
}

async function time(loadPage: LoadPage): Promise<number> {
  const start = performance.now();
  for (let round = 0; round < ROUNDS / 20; round += 1) {
    await loadPage();
  }
  return performance.now() - start;
}

/** Checks that a page of a long history loads as fast as a page of a short one. */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox();
  const short = await createHistory(sandbox, "short", 1_000);
  const long = await createHistory(sandbox, "long", 100_000);
  const times = { short: [] as number[], long: [] as number[] };
  for (let round = 0; round < 20; round += 1) {
    times.short.push(await time(short));
    times.long.push(await time(long));
  }
  await sandbox.close();
  return [
    {
      name: "sandbox: loading a page of 100,000 transactions, compared to 1,000",
      ratio: median(times.long) / median(times.short),
      limit: 1.5,
    },
  ];
}
