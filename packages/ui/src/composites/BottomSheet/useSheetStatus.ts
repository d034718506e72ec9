import { type Ref, useCallback, useImperativeHandle, useRef, useState } from "react";

export interface BottomSheetHandle {
  /** 0 opens the sheet, -1 closes it. */
  snapToIndex(index: 0 | -1): void;
  /** Takes the sheet away at once, without `onClose`. */
  close(): void;
}

export type SheetStatus = "hidden" | "open" | "closing";

/** Whether the sheet is there. `onClose` is called when it has slid away. */
export function useSheetStatus(isOpen: boolean, onClose: () => void, ref?: Ref<BottomSheetHandle>) {
  const [status, setStatus] = useState<SheetStatus>(isOpen ? "open" : "hidden");
  // The end of a slide comes from another thread. The sheet may have been opened again before the next redraw.
  const latestStatus = useRef(status);
  const changeStatus = useCallback((next: SheetStatus) => {
    latestStatus.current = next;
    setStatus(next);
  }, []);
  const startClosing = useCallback(() => {
    if (latestStatus.current === "open") {
      changeStatus("closing");
    }
  }, [changeStatus]);
  const latestOnClose = useRef(onClose);
  latestOnClose.current = onClose;
  const finishClosing = useCallback(() => {
    if (latestStatus.current === "closing") {
      changeStatus("hidden");
      latestOnClose.current();
    }
  }, [changeStatus]);

  useImperativeHandle(
    ref,
    () => ({
      snapToIndex: (next) => (next === 0 ? changeStatus("open") : startClosing()),
      close: () => changeStatus("hidden"),
    }),
    [changeStatus, startClosing],
  );
  return { status, startClosing, finishClosing };
}
