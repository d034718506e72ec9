import { device, wrap } from "common";
import { showError, type TextKey, useRoot } from "core";
import { useMemo } from "react";

/** For this many milliseconds, the same text isn't copied again, even if the user keeps pressing. */
const PAUSE = 3000;

/** Returns a function that copies a text and tells the user whether that worked. */
export function useCopyToClipboard(title: TextKey = "copied"): (text: string) => Promise<void> {
  const root = useRoot();
  return useMemo(() => {
    let latest = { text: "", until: 0 };
    return async (text) => {
      const now = root.time.now();
      if (text === "" || (text === latest.text && now < latest.until)) {
        return;
      }
      latest = { text, until: now + PAUSE };
      const copied = await wrap(() => device.clipboard.write(text));
      if (copied.success) {
        root.flashMessage.showMessage({ title, variant: "success" });
      } else {
        latest.until = 0;
        showError(root, copied.left);
      }
    };
  }, [root, title]);
}
