import { device } from "common";
import { type TextKey, useRoot } from "core";
import { useMemo } from "react";

/** For how many milliseconds a text is not copied again, however often it is pressed. */
const PAUSE = 3000;

/** Gives what copies a text, and says so. */
export function useCopy(title: TextKey = "copied"): (text: string) => Promise<void> {
  const { flashMessage, time } = useRoot();
  return useMemo(() => {
    let latest = { text: "", until: 0 };
    return async (text) => {
      const now = time.now();
      if (text === "" || (text === latest.text && now < latest.until)) {
        return;
      }
      latest = { text, until: now + PAUSE };
      await device.clipboard.write(text);
      flashMessage.showMessage({ title, variant: "success" });
    };
  }, [flashMessage, time, title]);
}
