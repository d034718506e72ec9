import { APP_WINDOW_ACTIVE, batchDisposers, type Disposer } from "common";
import { useKeyboardDismiss, useRoot } from "core";
import { reaction, when } from "mobx";
import { useCallback, useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { focusField, useIsInView } from "ui";
import { CODE_LENGTH, OneTimeCodeState } from "./OneTimeCodeState";
import { useClipboardText } from "./useClipboardText";

const COPIED_CODE = new RegExp(`^\\d{${CODE_LENGTH}}$`);

/** Submits the code with its last digit. With `isCopied` the user need not even paste what he copied elsewhere. */
export function useOneTimeCode({
  onSubmit,
  getError,
  isCopied,
}: {
  onSubmit: (code: string) => unknown;
  getError: () => string | undefined;
  isCopied: boolean;
}) {
  const { appStateHelper, appWindow, appWindowState } = useRoot();
  const isInView = useIsInView();
  const { readClipboard, clearClipboard } = useClipboardText();
  const [code] = useState(() => new OneTimeCodeState());
  const inputRef = useRef<TextInput>(null);
  const takenText = useRef<string>(undefined);

  const submit = useKeyboardDismiss(onSubmit);
  const latestSubmit = useRef(submit);
  latestSubmit.current = submit;
  useEffect(
    () =>
      reaction(
        () => code.completeCode,
        (completeCode) => {
          if (completeCode !== undefined) {
            latestSubmit.current(completeCode);
          }
        },
      ),
    [code],
  );

  // The next one is typed at once, unless the user has begun to correct this one.
  useEffect(
    () =>
      reaction(getError, (error) => {
        if (error && code.completeCode !== undefined) {
          code.clear();
        }
      }),
    [getError, code],
  );

  const fillFromClipboard = useCallback(async () => {
    if (!isCopied) {
      return;
    }
    const text = await readClipboard();
    if (text === null || !COPIED_CODE.test(text)) {
      await clearClipboard();
    } else if (text !== takenText.current) {
      // Once: what was refused would be refused again.
      takenText.current = text;
      code.type(text);
    }
  }, [isCopied, readClipboard, clearClipboard, code]);

  useEffect(() => {
    if (!isInView) {
      return;
    }
    let stopWaiting: Disposer | undefined;
    // To a window without the focus, which comes a moment after the app, Android shows an empty clipboard. Nor may the code be
    // spent on a connection that was lost meanwhile.
    const fillOnceSeen = () => {
      stopWaiting?.();
      stopWaiting = when(
        () => appWindowState.isFocused && appStateHelper.isReadyToMakeRequests,
        () => void fillFromClipboard(),
      );
    };
    fillOnceSeen();
    const focusTimer = setTimeout(() => focusField(inputRef.current));
    return batchDisposers(
      appWindow.updates.listen(APP_WINDOW_ACTIVE, fillOnceSeen),
      () => clearTimeout(focusTimer),
      () => stopWaiting?.(),
    );
  }, [appStateHelper, appWindow, appWindowState, isInView, fillFromClipboard]);

  return { code, inputRef };
}
