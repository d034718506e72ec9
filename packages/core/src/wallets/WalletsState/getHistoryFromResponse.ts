/*
 * Unwraps a rate history response, giving `undefined` for failed and absent ones.
 */
import type { RatePoint } from "api";
import type { Either } from "common";

export function getHistoryFromResponse(response: Either<RatePoint[]> | undefined): RatePoint[] | undefined {
  return response?.success ? response.right : undefined;
}
