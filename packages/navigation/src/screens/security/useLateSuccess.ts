import { useGoOnWhen } from "../../way";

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
  useGoOnWhen(isUnanswered && !isSending && isMade, onDone);
}
