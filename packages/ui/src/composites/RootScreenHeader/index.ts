export { RootScreenHeader } from "./RootScreenHeader";
