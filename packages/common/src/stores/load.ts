/*
 * Gives stores one way to load data, in which a failure or a cancellation is returned as an
 * `Either` and leaves the stored value as it was.
 */
import { runInAction } from "mobx";
import { CANCELLATION_ERROR, type Either, error, type Failure, type LoadOptions } from "../basics";
import type { CallOptions } from "../connection";

/** Calls the server and passes a successful result to `publish`, unless the load has been cancelled. */
export async function load<R>(
  call: (options: CallOptions) => Promise<Either<R>>,
  publish: (result: R) => void,
  { signal, postpone = runInAction }: LoadOptions = {},
): Promise<Either<R>> {
  if (signal?.aborted) {
    return createCancellationError(signal);
  }
  const answer = await call({ signal });
  // The signal may have been aborted during the call, and then even a successful answer must not
  // be published.
  if (signal?.aborted) {
    return createCancellationError(signal);
  }
  if (answer.success) {
    // A custom `postpone` may publish later, so the returned promise can resolve before the store
    // shows the result.
    postpone(() => publish(answer.right));
  }
  return answer;
}

function createCancellationError(
  signal: AbortSignal,
): Failure<{ kind: typeof CANCELLATION_ERROR; raw: unknown }> {
  return error({ kind: CANCELLATION_ERROR, raw: signal.reason });
}
