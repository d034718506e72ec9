import { device } from "common";
import { type TextKey, useRoot } from "core";
import { useMemo } from "react";

/** Milliseconds. Within this time, the same text isn't copied again, even if the user keeps pressing. */
const PAUSE = 3000;

/** Returns a function that copies a text and tells the user so. */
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
