import { type Ref, useCallback, useImperativeHandle, useRef, useState } from "react";

export interface BottomSheetHandle {
  /** 0 opens the sheet, -1 closes it. */
  snapToIndex(index: 0 | -1): void;
  /** Removes the sheet immediately, without calling `onClose`. */
  close(): void;
}

export type SheetStatus = "hidden" | "open" | "closing";

interface Closing {
  /** Called when the sheet starts to slide out. */
  onCloseStart?: () => void;
  /** Called when the sheet has slid out. */
  onClose: () => void;
}

/** Keeps track of whether the sheet is open, closing or hidden. */
export function useSheetStatus(isOpen: boolean, closing: Closing, ref?: Ref<BottomSheetHandle>) {
  const [status, setStatus] = useState<SheetStatus>(isOpen ? "open" : "hidden");
  // Another thread reports the end of the animation. By then, the sheet may have been opened again, but not re-rendered
  // yet, so read the latest status from a ref.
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
