export { CollapsableContainer } from "./CollapsableContainer";
