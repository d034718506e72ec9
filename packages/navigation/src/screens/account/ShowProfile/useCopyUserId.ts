/*
 * Copies the user's id and confirms it with a message, at most once in each PAUSE.
 */
import { device, throttleLeading } from "common";
import { useRoot } from "core";
import { useMemo } from "react";

const PAUSE = 3000;

/** Once, however often it is pressed. */
export function useCopyUserId(): () => void {
  const { accountStore, flashMessage } = useRoot();
  // Memoized because the throttle remembers its last call; a new one for each render would let a
  // quick second press through.
  return useMemo(
    () =>
      throttleLeading(() => {
        // The id is read at the time of the press, so a change of account needs no new callback.
        void device.clipboard.write(accountStore.account?.user_id ?? "");
        flashMessage.showMessage({ title: "copied", variant: "success" });
      }, PAUSE),
    [accountStore, flashMessage],
  );
}
