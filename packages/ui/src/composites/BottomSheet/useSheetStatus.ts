import { type Ref, useCallback, useImperativeHandle, useRef, useState } from "react";

export interface BottomSheetHandle {
  /** 0 opens the sheet, -1 closes it. */
  snapToIndex(index: 0 | -1): void;
  /** Takes the sheet away at once, without `onClose`. */
  close(): void;
}

export type SheetStatus = "hidden" | "open" | "closing";

interface Closing {
  /** The user wants it away. */
  onCloseStart?: () => void;
  /** It has slid away. */
  onClose: () => void;
}

/** Whether the sheet is there. */
export function useSheetStatus(isOpen: boolean, closing: Closing, ref?: Ref<BottomSheetHandle>) {
  const [status, setStatus] = useState<SheetStatus>(isOpen ? "open" : "hidden");
  // The end of a slide comes from another thread. The sheet may have been opened again before the next redraw.
  const latestStatus = useRef(status);
  const changeStatus = useCallback((next: SheetStatus) => {
    latestStatus.current = next;
    setStatus(next);
  }, []);
  const latestClosing = useRef(closing);
  latestClosing.current = closing;
  const startClosing = useCallback(() => {
    if (latestStatus.current === "open") {
      changeStatus("closing");
      latestClosing.current.onCloseStart?.();
    }
  }, [changeStatus]);
  const finishClosing = useCallback(() => {
    if (latestStatus.current === "closing") {
      changeStatus("hidden");
      latestClosing.current.onClose();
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
