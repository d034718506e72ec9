export { Dialog } from "./Dialog";
export { SheetOrDialog } from "./SheetOrDialog";
