/*
 * Represents an outcome as a value instead of an exception. Checking `success` tells the compiler
 * whether `right` or `left` exists.
 */
import type { ErrorObject } from "./errors";

export type Success<R> = { success: true; right: R };
export type Failure<L> = { success: false; left: L };
export type Either<R = void, L = ErrorObject> = Success<R> | Failure<L>;

/**
 * Lets callers without a value write `success()`, which fits the default `Either`.
 */
export function success(): Success<void>;
export function success<R>(value: R): Success<R>;
export function success(value?: unknown): Success<unknown> {
  return { success: true, right: value };
}

export function error<L>(left: L): Failure<L> {
  return { success: false, left };
}

export const failure = error;
