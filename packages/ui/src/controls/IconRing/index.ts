export { IconRing } from "./IconRing";
