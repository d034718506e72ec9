/*
 * Provides the copy and share actions for an address, throttled separately, so that copying
 * doesn't block sharing.
 */
import { device, throttleLeading } from "common";
import { useRoot } from "core";
import { useMemo } from "react";

const PAUSE = 3000;

/** Copies and shares an address, each once however often it is pressed. */
export function useReceiveScreenActions(onShare: (message: string) => void, address: string) {
  const { flashMessage } = useRoot();
  // A new `onShare` or `address` creates new throttles and so ends a running pause. Callers should
  // keep `onShare` stable between renders.
  return useMemo(
    () => ({
      copy: throttleLeading(async () => {
        await device.clipboard.write(address);
        flashMessage.showMessage({ title: "qrCodeHistory.onCopyMessage", variant: "success" });
      }, PAUSE),
      share: throttleLeading(() => onShare(address), PAUSE),
    }),
    [flashMessage, onShare, address],
  );
}
