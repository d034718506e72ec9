export { Tooltip } from "./Tooltip";
export { TooltipModal, type TooltipPosition, TooltipVariant } from "./TooltipModal";
