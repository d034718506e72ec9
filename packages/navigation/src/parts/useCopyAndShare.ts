import { throttleLeading } from "common";
import type { TextKey } from "core";
import { useMemo } from "react";
import { useCopyToClipboard } from "./useCopyToClipboard";

const PAUSE = 3000;

/** Returns functions that copy and share a wallet address or a link. They ignore repeated presses for a moment. */
export function useCopyAndShare(
  onShare: (message: string) => void,
  address: string,
  copyTitle: TextKey = "qrCodeHistory.onCopyMessage",
) {
  const copy = useCopyToClipboard(copyTitle);
  return useMemo(
    () => ({ copy: () => copy(address), share: throttleLeading(() => onShare(address), PAUSE) }),
    [copy, onShare, address],
  );
}
