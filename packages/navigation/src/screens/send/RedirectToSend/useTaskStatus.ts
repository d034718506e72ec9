/*
 * Re-renders the caller when the task sends an outcome.
 */
import { useEffect, useState } from "react";
import type { RetryTaskControllerImpl } from "./RetryTaskControllerImpl";

/** Returns the status of the task's latest run. */
export function useTaskStatus<Args extends unknown[], Result>(
  state: RetryTaskControllerImpl<Args, Result>["state"],
) {
  // The stored value only triggers renders. The result is read from the controller, because
  // `cancel` changes the status without notifying.
  const [, setStatus] = useState(state.getStatus);
  useEffect(() => state.outcome.domain.listen(({ theme }) => setStatus(theme)), [state]);
  return state.getStatus();
}
