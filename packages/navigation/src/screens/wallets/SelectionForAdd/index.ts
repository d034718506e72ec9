export { SelectionForAddScreen } from "./SelectionForAddScreen";
