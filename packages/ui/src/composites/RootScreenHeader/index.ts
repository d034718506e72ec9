export { menuLabels } from "./menuLabels";
export { RootScreenHeader } from "./RootScreenHeader";
