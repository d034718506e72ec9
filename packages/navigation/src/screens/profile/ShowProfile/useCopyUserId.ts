/*
 * Makes a press handler that reads the user ID when pressed, not when rendered.
 */
import { useRoot } from "core";
import { useCopyToClipboard } from "../../../parts";

export function useCopyUserId(): () => void {
  const { accountStore } = useRoot();
  const copy = useCopyToClipboard();
  return () => void copy(accountStore.account?.user_id ?? "");
}
