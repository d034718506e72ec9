/*
 * Checks when `IntervalRetryStrategyImpl` makes attempts, when it gives up and which results it
 * keeps. The mock `attempt` supplies the outcomes, fake timers move the clock, and `events`
 * records each status change with its arguments. Tests go from `start` to an end by success,
 * giving up, `stop`, `revertPending` or `reset`.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  ATTEMPT_RESULT_DONE,
  ATTEMPT_RESULT_TRY_AGAIN,
  type AttemptResult,
  IntervalRetryStrategyImpl,
  RETRY_STRATEGY_CANCELED,
  RETRY_STRATEGY_GAVE_UP,
  RETRY_STRATEGY_IDLE,
  RETRY_STRATEGY_PENDING,
  RETRY_STRATEGY_SUCCEEDED,
} from ".";

const attempt = vi.fn<() => Promise<AttemptResult>>();
let strategy: IntervalRetryStrategyImpl;
let events: unknown[];

beforeEach(() => {
  vi.useFakeTimers();
  attempt.mockReset();
  strategy = new IntervalRetryStrategyImpl({}, { attempt }, 10000, 1000, 3);
  events = [];
  strategy.state.domain.listen(({ theme, args }) => events.push([theme, ...args]));
});
afterEach(() => {
  // A strategy that has ended must not leave a timer behind. The count has to be read while the
  // timers are still fake.
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
});

it("retries until an attempt succeeds, even if earlier attempts have thrown errors", async () => {
  // An attempt can fail in three ways: by its result, by a rejected promise or by an error thrown
  // before there is a promise.
  attempt
    .mockResolvedValueOnce(ATTEMPT_RESULT_TRY_AGAIN)
    .mockRejectedValueOnce(new Error("rejected"))
    .mockImplementationOnce(() => {
      throw new Error("thrown");
    })
    .mockResolvedValue(ATTEMPT_RESULT_DONE);
  strategy.start();
  // A second `start` changes nothing while the first is pending: there is still one pending event
  // and one attempt per second.
  strategy.start();
  expect(strategy.latestStatus).toBe(RETRY_STRATEGY_PENDING);
  // Attempts run at 0, 1000 and 2000 ms, so there are three by 2999 ms and the fourth comes at
  // 3000 ms.
  await vi.advanceTimersByTimeAsync(2999);
  expect(attempt).toHaveBeenCalledTimes(3);
  await vi.advanceTimersByTimeAsync(1);
  expect(attempt).toHaveBeenCalledTimes(4);
  expect(events).toEqual([[RETRY_STRATEGY_PENDING], [RETRY_STRATEGY_IDLE, RETRY_STRATEGY_SUCCEEDED]]);
  expect(strategy.latestResult).toBe(RETRY_STRATEGY_SUCCEEDED);
});

// Immediate failures give attempts at 0, 1, ... 10 seconds, which makes 11. Unanswered attempts
// take 10 seconds each, so three of them with two pauses of 1 second end at 32 seconds.
it.each([
  ["fail immediately", () => Promise.resolve(ATTEMPT_RESULT_TRY_AGAIN), 10_000, 11],
  ["time out", () => new Promise<AttemptResult>(() => {}), 32_000, 3],
] as const)(
  "gives up after at least 10 seconds and 3 attempts if all %s",
  async (_title, answer, time, count) => {
    attempt.mockImplementation(answer);
    strategy.start();
    await vi.advanceTimersByTimeAsync(time - 1);
    expect(strategy.latestStatus).toBe(RETRY_STRATEGY_PENDING);
    await vi.advanceTimersByTimeAsync(1);
    expect(strategy.latestResult).toBe(RETRY_STRATEGY_GAVE_UP);
    expect(attempt).toHaveBeenCalledTimes(count);
  },
);

it("ignores the result of an attempt if the retries were stopped while the attempt was running", async () => {
  // Keeps the `resolve` function of each attempt, so the test can answer an attempt after its run
  // has been stopped.
  const answers: ((result: AttemptResult) => void)[] = [];
  attempt.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  strategy.stop();
  strategy.revertPending();
  strategy.reset();
  expect(events).toEqual([]);

  strategy.start();
  strategy.stop();
  strategy.start();
  // This answer belongs to the stopped run. If it counted, the second run would end although its
  // own attempt is still open.
  answers[0]?.(ATTEMPT_RESULT_DONE);
  await vi.advanceTimersByTimeAsync(0);
  expect(strategy.latestStatus).toBe(RETRY_STRATEGY_PENDING);
  answers[1]?.(ATTEMPT_RESULT_DONE);
  await vi.advanceTimersByTimeAsync(0);
  expect([strategy.latestResult, strategy.previousResult]).toEqual([
    RETRY_STRATEGY_SUCCEEDED,
    RETRY_STRATEGY_CANCELED,
  ]);

  events = [];
  // `revertPending` goes back to idle without a result: the event has no argument and the earlier
  // success stays the latest result.
  strategy.start();
  strategy.revertPending();
  expect(events).toEqual([[RETRY_STRATEGY_PENDING], [RETRY_STRATEGY_IDLE]]);
  expect(strategy.latestResult).toBe(RETRY_STRATEGY_SUCCEEDED);

  strategy.start();
  strategy.stop();
  strategy.reset();
  expect([strategy.latestStatus, strategy.latestResult, strategy.previousResult]).toEqual([
    RETRY_STRATEGY_IDLE,
    undefined,
    undefined,
  ]);
  // During a run, `reset` also reports idle without a result, and no cancellation.
  strategy.start();
  strategy.reset();
  expect(events.slice(-2)).toEqual([[RETRY_STRATEGY_PENDING], [RETRY_STRATEGY_IDLE]]);
});
