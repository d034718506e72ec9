export { menuLabelByLanguage } from "./menuLabelByLanguage";
export { RootScreenHeader } from "./RootScreenHeader";
