import { device, throttleLeading } from "common";
import { type TextKey, useRoot } from "core";
import { useMemo } from "react";

const PAUSE = 3000;

/** Copies and shares an address or a link, each once however often it is pressed. */
export function useCopyAndShare(
  onShare: (message: string) => void,
  address: string,
  copyTitle: TextKey = "qrCodeHistory.onCopyMessage",
) {
  const { flashMessage } = useRoot();
  return useMemo(
    () => ({
      copy: throttleLeading(async () => {
        await device.clipboard.write(address);
        flashMessage.showMessage({ title: copyTitle, variant: "success" });
      }, PAUSE),
      share: throttleLeading(() => onShare(address), PAUSE),
    }),
    [flashMessage, onShare, address, copyTitle],
  );
}
