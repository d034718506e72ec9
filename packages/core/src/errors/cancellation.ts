import {
  CANCELLATION_ERROR,
  createErrorClass,
  type Either,
  type ErrorKind,
  type ErrorRepositoryImpl,
  error,
  success,
} from "common";

export const AbortError = createErrorClass("AbortError", { message: "Operation aborted" });
export const TimeoutError = createErrorClass("TimeoutError", {
  message: "Timout exceeded",
  base: AbortError,
});
export const IgnoranceError = createErrorClass("IgnoranceError", {
  message: "The operation result ignored",
  base: AbortError,
});
export const FinalizationError = createErrorClass("FinalizationError", {
  message: "The operation finalized",
  base: AbortError,
});

/**
 * Waits for an operation that can't be cancelled itself, but stops waiting when the signal fires. Ignores a signal that
 * has already fired, so the caller has to check the signal first.
 */
export async function ignorePromise<T>(promise: Promise<T>, signal?: AbortSignal): Promise<T> {
  if (!signal) {
    return promise;
  }
  let ignore = () => {};
  const ignored = new Promise<never>((_resolve, reject) => {
    ignore = () => reject(signal.reason ?? new IgnoranceError());
    signal.addEventListener("abort", ignore, { once: true });
  });
  try {
    return await Promise.race([promise, ignored]);
  } finally {
    signal.removeEventListener("abort", ignore);
  }
}

/** Returns the error for an operation that was cancelled. */
export function createCancellationError(
  root: { readonly errorRepository: ErrorRepositoryImpl },
  { reason }: AbortSignal,
): Either<never> {
  return error(root.errorRepository.create({ kind: CANCELLATION_ERROR, raw: reason }));
}

/**
 * Runs an operation of the device. The caller can stop waiting for it with `signal`. `kind` is the error to report if
 * the device fails.
 */
export async function runDeviceOperation<T>(
  root: { readonly errorRepository: ErrorRepositoryImpl },
  kind: ErrorKind,
  operation: () => Promise<T>,
  signal?: AbortSignal,
): Promise<Either<T>> {
  if (signal?.aborted) {
    return createCancellationError(root, signal);
  }
  try {
    return success(await ignorePromise(operation(), signal));
  } catch (thrown) {
    return error(
      root.errorRepository.create({ kind: signal?.aborted ? CANCELLATION_ERROR : kind, raw: thrown }),
    );
  }
}
