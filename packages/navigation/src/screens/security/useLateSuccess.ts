import { useEffect, useRef } from "react";

interface Confirmation {
  isSending: boolean;
  isUnanswered: boolean;
}

/** After a lost answer the account may tell that the change was made: the user need not find out himself. */
export function useLateSuccess(
  { isSending, isUnanswered }: Confirmation,
  isMade: boolean,
  onDone: () => void,
): void {
  const latest = useRef(onDone);
  latest.current = onDone;
  const isKnown = isUnanswered && !isSending && isMade;
  useEffect(() => {
    if (isKnown) {
      latest.current();
    }
  }, [isKnown]);
}
