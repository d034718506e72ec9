export * from "./CollapsableContainer";
