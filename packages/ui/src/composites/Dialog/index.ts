export { CloseButton } from "./CloseButton";
export { Dialog } from "./Dialog";
export { ModalBackdrop } from "./ModalBackdrop";
export { SheetOrDialog } from "./SheetOrDialog";
export { SheetOrDialogBody } from "./SheetOrDialogBody";
