import { useKeyboardDismiss } from "core";
import { reaction } from "mobx";
import { useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { focusField, useIsScreenVisible } from "ui";
import { OtpInputState } from "./OtpInputState";
import { useEnterCopiedCode } from "./useEnterCopiedCode";

/**
 * Submits the code as soon as the user has entered its last digit. With `isCopied`, the hook also enters codes that the
 * user has copied in another app.
 */
export function useOneTimeCodeInput({
  onSubmit,
  isCopied,
}: {
  onSubmit: (code: string) => unknown;
  isCopied: boolean;
}) {
  const [code] = useState(() => new OtpInputState());
  const inputRef = useRef<TextInput>(null);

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

  const isInView = useIsScreenVisible();
  useEnterCopiedCode(code, isCopied && isInView);
  useEffect(() => {
    if (isInView) {
      const timer = setTimeout(() => focusField(inputRef.current));
      return () => clearTimeout(timer);
    }
  }, [isInView]);

  return { code, inputRef };
}
