import type { Either, ErrorObject } from "common";
import { useCallback, useRef } from "react";

interface ProtectedChange<Params, Result> {
  /** Asks the server whether changes of this kind need a second factor now. */
  isCodeNeeded(): Promise<Either<boolean>>;
  send(params: Params): Promise<Either<Result>>;
  /** Leads to the screen that asks for the second factor and sends the change with it. */
  onCodeNeeded(params: Params): void;
  onDone(result: Result): void;
  onError?(error: ErrorObject): void;
}

/** Makes a change that may need a second factor. While it runs, further presses do nothing. */
export function useProtectedChange<Params, Result>(
  change: ProtectedChange<Params, Result>,
): (params: Params) => Promise<void> {
  const latest = useRef(change);
  latest.current = change;
  const isRunning = useRef(false);

  return useCallback(async (params) => {
    if (isRunning.current) {
      return;
    }
    isRunning.current = true;
    const isCodeNeeded = await latest.current.isCodeNeeded();
    const sent = isCodeNeeded.success && !isCodeNeeded.right ? await latest.current.send(params) : undefined;
    isRunning.current = false;
    if (sent?.success) {
      latest.current.onDone(sent.right);
    } else if (sent) {
      latest.current.onError?.(sent.left);
    } else if (isCodeNeeded.success) {
      latest.current.onCodeNeeded(params);
    }
  }, []);
}
