import { device } from "common";
import { useMemo } from "react";

/** Returns functions that read and clear the clipboard. Errors are only logged to the console. */
export function useClipboardText() {
  return useMemo(
    () => ({
      async readClipboard(): Promise<string | null> {
        try {
          return (await device.clipboard.read()) || null;
        } catch (error) {
          console.error(error);
          return null;
        }
      },
      async clearClipboard(): Promise<void> {
        try {
          await device.clipboard.write("");
        } catch (error) {
          console.error(error);
        }
      },
    }),
    [],
  );
}
