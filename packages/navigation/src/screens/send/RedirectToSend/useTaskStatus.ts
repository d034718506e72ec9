import { useEffect, useState } from "react";
import type { RetryTaskControllerImpl } from "./RetryTaskControllerImpl";

/** How the latest run of a task went, or goes. */
export function useTaskStatus<Args extends unknown[], Result>(
  state: RetryTaskControllerImpl<Args, Result>["state"],
) {
  const [, setStatus] = useState(state.getStatus);
  useEffect(() => state.outcome.domain.listen(({ theme }) => setStatus(theme)), [state]);
  return state.getStatus();
}
