/*
 * Describes an asynchronous value as pending, fulfilled or rejected. Comparing `status` with one
 * of the three symbols tells TypeScript whether `result` or `error` is there.
 */
import type { ErrorObject } from "./errors";

export const PENDING: unique symbol = Symbol("PENDING");
export const FULFILLED: unique symbol = Symbol("FULFILLED");
export const REJECTED: unique symbol = Symbol("REJECTED");

export type AsyncState<R> =
  | { status: typeof PENDING; result?: undefined; error?: undefined }
  | { status: typeof FULFILLED; result: R; error?: undefined }
  | { status: typeof REJECTED; result?: undefined; error: ErrorObject };
