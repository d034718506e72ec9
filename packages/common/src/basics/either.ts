/*
 * Represents the outcome of an operation as a value with a `success` flag instead of an exception.
 * `wrap` turns a throwing function into such a value and `unwrap` does the reverse, so an error
 * object can cross both without being changed.
 */
import { type ErrorObject, getErrorMessage, isErrorObject, UNKNOWN_ERROR } from "./errors";

export type Success<R> = { success: true; right: R };
export type Failure<L> = { success: false; left: L };
export type Either<R = void, L = ErrorObject> = Success<R> | Failure<L>;

export function success(): Success<void>;
export function success<R>(value: R): Success<R>;
export function success(value?: unknown): Success<unknown> {
  return { success: true, right: value };
}

export function error<L>(left: L): Failure<L> {
  return { success: false, left };
}

export const failure = error;

/** Returns the value of a success, or throws the `left` of a failure unchanged. */
export function unwrap<R, L>(result: Either<R, L>): R;
export function unwrap<R, L>(result: Promise<Either<R, L>>): Promise<R>;
export function unwrap<R, L>(result: Either<R, L> | Promise<Either<R, L>>): R | Promise<R> {
  // Neither a success nor a failure has a `then` property, so this check recognizes promises. A
  // failure inside one becomes a rejection.
  if ("then" in result) {
    return result.then((settled) => unwrap(settled));
  }
  if (result.success) {
    return result.right;
  }
  throw result.left;
}

export async function wrap<R>(f: () => R | Promise<R>): Promise<Either<R>> {
  try {
    // `await` has to stay inside the `try`, or a rejected promise would bypass the `catch`.
    return success(await f());
  } catch (thrown) {
    return error(
      isErrorObject(thrown)
        ? thrown
        : { kind: UNKNOWN_ERROR, raw: thrown, description: getErrorMessage(thrown) },
    );
  }
}
