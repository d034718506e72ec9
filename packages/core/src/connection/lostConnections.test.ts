/*
 * Stress test for calls that overlap with lost connections. Each round plans a few calls at random
 * times, breaks the connection in a random way, restores the network, and compares how each call
 * ended with what the server received.
 */
import { isRecord, NETWORK_ERROR, TIMEOUT_ERROR } from "common";
import { expect, it } from "vitest";
import { createSeededRandom, createTestRoot, type TestRoot } from "../testing";

const DAY = 24 * 60 * 60 * 1000;

/**
 * Makes a call after `delay` milliseconds, lets the server answer it `pause` milliseconds later, and records how it
 * ends.
 */
function planCall({ root, server }: TestRoot, name: string, delay: number, pause: number) {
  // A list instead of a single value, so that a call that ends twice is noticed.
  const endings: { outcome: string; at: number; isSent: boolean; sentOn?: string; endedOn?: string }[] = [];
  setTimeout(async () => {
    server.fault({ target: "accounts.update", kind: "delay", ms: pause });
    // Read before the call, because the connection may have been replaced by the time it ends.
    const sentOn = root.connection.getId();
    const result = await root.tovrinWalletJsonRpcClient.call("accounts.update", { name });
    const outcome = result.success ? result.right.name : result.left.kind;
    const isSent = result.success || result.left.unansweredCall === "sent";
    endings.push({ outcome, at: Date.now(), isSent, sentOn, endedOn: root.connection.getId() });
  }, delay);
  return { name, endings };
}

it("returns exactly one result for every call, regardless of when and how the connection is lost", {
  timeout: 60_000,
}, async () => {
  // The rounds take a lot of simulated time, and an expired token would stop the app from
  // reconnecting.
  const test = await createTestRoot({ numbers: { accessTokenLife: DAY } });
  const { root, server, network, signIn, connect, tick, until } = test;
  // The fixed seed repeats the same sequence in each run, so a failure can be reproduced.
  const { integer, pick } = createSeededRandom(1);
  const stalled = new Set<string | undefined>();
  const losses = [
    () => network.cut(),
    () => network.disconnect(),
    () => server.disconnect(),
    () => {
      stalled.add(root.connection.getId());
      network.stall();
    },
  ];
  const counts = { answer: 0, [NETWORK_ERROR]: 0, [TIMEOUT_ERROR]: 0 };
  await signIn("empty");

  for (let round = 0; round < 500; round += 1) {
    const calls = Array.from({ length: 1 + integer(4) }, (_, index) =>
      planCall(test, `call ${round}.${index}`, integer(40), integer(40)),
    );
    await tick(integer(80));
    pick(losses)();
    await tick(integer(40));
    network.connect();
    await until(() => calls.every(({ endings }) => endings.length > 0));

    for (const { name, endings } of calls) {
      const arrivals = server.calls().filter(({ params }) => isRecord(params) && params.name === name);
      const [{ outcome, at, isSent, sentOn, endedOn } = { outcome: "", at: 0, isSent: false }] = endings;
      expect(endings).toHaveLength(1);
      // No request may reach the server after its call has ended, or a caller who tries again
      // could cause the action twice.
      expect(arrivals.filter((arrival) => Date.parse(arrival.at) <= at)).toEqual(arrivals);
      if (outcome === name) {
        counts.answer += 1;
        // An answer requires exactly one arrival, and it has to come in on the connection that
        // carried the request.
        expect([arrivals.length, endedOn]).toEqual([1, sentOn]);
      } else if (outcome === TIMEOUT_ERROR) {
        counts[TIMEOUT_ERROR] += 1;
        // A call only times out if its connection has stalled, because the app notices any other loss immediately.
        expect(stalled).toContain(sentOn);
      } else {
        counts[NETWORK_ERROR] += 1;
        expect(outcome).toBe(NETWORK_ERROR);
      }
      // A call reported as sent may have been lost on the way, so 0 or 1 arrivals are fine. One
      // reported as not sent must not have arrived at all.
      expect(arrivals.length).toBeLessThanOrEqual(isSent ? 1 : 0);
    }
    // In about every fifth round, don't wait until the app has reconnected.
    if (integer(5) > 0) {
      await connect();
    }
  }
  // These minimums make sure that the random rounds really cover each kind of ending.
  expect(counts[NETWORK_ERROR]).toBeGreaterThan(100);
  expect(counts[TIMEOUT_ERROR]).toBeGreaterThan(50);
  // Many calls still get an answer, because the app replaces dead connections.
  expect(counts.answer).toBeGreaterThan(400);
});
