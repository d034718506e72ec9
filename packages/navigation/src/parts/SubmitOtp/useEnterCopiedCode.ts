import { StaleAnswerFilter } from "common";
import { useRoot } from "core";
import { reaction } from "mobx";
import { useEffect, useRef } from "react";
import { CODE_LENGTH, type OtpInputState } from "./OtpInputState";
import { useClipboardText } from "./useClipboardText";

const COPIED_CODE = new RegExp(`^\\d{${CODE_LENGTH}}$`);

/**
 * While active, enters each code that the user has copied in another app, and clears anything else from the clipboard.
 */
export function useEnterCopiedCode(code: OtpInputState, isActive: boolean): void {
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
        // Enter the same code only once, because a rejected code would be rejected again.
        latestText.current = text;
        code.type(text);
      }
    };
    const stop = reaction(
      () =>
        appWindowState.isActive &&
        // The window gets the focus slightly after the app has become active. Until then, Android returns an empty text
        // instead of the clipboard's content.
        appWindowState.isFocused &&
        // Wait for the connection. Each copied code is only submitted once, so the app wouldn't try again after a
        // failure.
        appStateHelper.isReadyToMakeRequests,
      (canTake) => {
        // Ignore reads in progress. If the user leaves the app during a read, it may return an empty text, although
        // they have copied something.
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
