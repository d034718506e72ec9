import { useEffect, useRef } from "react";
import { useNavigationGetIsFocused } from "ui";

interface Confirmation {
  isSending: boolean;
  isUnanswered: boolean;
}

/**
 * After a lost answer the account may tell that the change was made: the user need not find out himself. For observing
 * views.
 */
export function useLateSuccess(
  { isSending, isUnanswered }: Confirmation,
  isMade: boolean,
  onDone: () => void,
): void {
  const latest = useRef(onDone);
  latest.current = onDone;
  const getIsFocused = useNavigationGetIsFocused();
  const isKnown = getIsFocused() && isUnanswered && !isSending && isMade;
  useEffect(() => {
    if (isKnown) {
      latest.current();
    }
  }, [isKnown]);
}
