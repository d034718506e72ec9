import { useGoOnWhen, useWay } from "../../way";

interface Confirmation {
  isSending: boolean;
  isUnanswered: boolean;
}

/**
 * For a step that asks for a code. Once the account tells that there is nothing left to confirm, it ends: after a lost
 * answer the change was made all the same, which `onMade` tells the user. Otherwise somebody else has been faster.
 */
export function useAccountNews(
  { isSending, isUnanswered }: Confirmation,
  isOver: boolean,
  onMade?: () => void,
): void {
  const way = useWay();
  // The news of the step's own change may come before the answer, which sees to what follows.
  useGoOnWhen(isOver && !isSending, () =>
    isUnanswered && onMade ? onMade() : way.backTo("ListSecuritySettings"),
  );
}
