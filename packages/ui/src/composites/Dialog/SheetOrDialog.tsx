import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useIsDimensions } from "../../theme";
import { BottomSheet } from "../BottomSheet";
import { Dialog } from "./Dialog";

interface Props {
  title?: string;
  /** Called when a sheet starts to slide out, shortly before `onClose`. Dialogs don't call it. */
  onCloseStart?: () => void;
  onClose: () => void;
  /** The height of the sheet. */
  height?: number;
  /** The width of the dialog. */
  width?: number;
  /** Whether the dialog dims the app only a little. */
  hasLightBackdrop?: boolean;
  children: ReactNode;
}

/** A sheet on phones, and a dialog in wide windows. */
export const SheetOrDialog = observer(function SheetOrDialog({
  title,
  onCloseStart,
  onClose,
  height,
  width,
  hasLightBackdrop,
  children,
}: Props) {
  return useIsDimensions("lg") ? (
    <Dialog title={title} width={width} hasLightBackdrop={hasLightBackdrop} onClose={onClose}>
      {children}
    </Dialog>
  ) : (
    <BottomSheet title={title} height={height} onCloseStart={onCloseStart} onClose={onClose}>
      {children}
    </BottomSheet>
  );
});
