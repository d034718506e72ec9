export * from "./Tooltip";
export * from "./TooltipModal";
