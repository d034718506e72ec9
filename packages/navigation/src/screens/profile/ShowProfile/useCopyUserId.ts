import { useRoot } from "core";
import { useCopy } from "../../../parts";

export function useCopyUserId(): () => void {
  const { accountStore } = useRoot();
  const copy = useCopy();
  return () => void copy(accountStore.account?.user_id ?? "");
}
