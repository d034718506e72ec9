import { StaleAnswerFilter } from "common";
import { useRoot } from "core";
import { reaction } from "mobx";
import { useEffect, useRef } from "react";
import { CODE_LENGTH, type OneTimeCodeState } from "./OneTimeCodeState";
import { useClipboardText } from "./useClipboardText";

const COPIED_CODE = new RegExp(`^\\d{${CODE_LENGTH}}$`);

/** While active, takes each code that the user brings from another app, and empties the clipboard of anything else. */
export function useCopiedCode(code: OneTimeCodeState, isActive: boolean): void {
  const { appStateHelper, appWindowState } = useRoot();
  const { readClipboard, clearClipboard } = useClipboardText();
  const latestText = useRef<string>(undefined);
  useEffect(() => {
    if (!isActive) {
      return;
    }
    const reads = new StaleAnswerFilter();
    const take = async () => {
      const accept = reads.start();
      const text = await readClipboard();
      if (!accept()) {
        return;
      }
      if (text === null || !COPIED_CODE.test(text)) {
        await clearClipboard();
      } else if (text !== latestText.current) {
        // Once: what was refused would be refused again.
        latestText.current = text;
        code.type(text);
      }
    };
    const stop = reaction(
      () =>
        appWindowState.isActive &&
        // It comes a moment after the app. Without it Android shows an empty clipboard.
        appWindowState.isFocused &&
        // The code would be spent on a lost connection.
        appStateHelper.isReadyToMakeRequests,
      (canTake) => {
        // The user may leave during a slow read. Then it may return nothing, although they have copied something.
        reads.ignorePending();
        if (canTake) {
          void take();
        }
      },
      { fireImmediately: true },
    );
    return () => {
      stop();
      reads.ignorePending();
    };
  }, [isActive, code, appStateHelper, appWindowState, readClipboard, clearClipboard]);
}
