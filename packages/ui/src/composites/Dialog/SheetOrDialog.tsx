import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useIsDimensions } from "../../theme";
import { BottomSheet } from "../BottomSheet";
import { Dialog } from "./Dialog";

interface Props {
  title?: string;
  /** A sheet slides for a moment before that. */
  onCloseStart?: () => void;
  onClose: () => void;
  /** Of the sheet. */
  height?: number;
  /** Of the card. */
  width?: number;
  children: ReactNode;
}

/** What lies over a screen: a sheet on the phone, a card in a wide window. */
export const SheetOrDialog = observer(function SheetOrDialog({
  title,
  onCloseStart,
  onClose,
  height,
  width,
  children,
}: Props) {
  return useIsDimensions("lg") ? (
    <Dialog title={title} width={width} onClose={onClose}>
      {children}
    </Dialog>
  ) : (
    <BottomSheet title={title} height={height} onCloseStart={onCloseStart} onClose={onClose}>
      {children}
    </BottomSheet>
  );
});
