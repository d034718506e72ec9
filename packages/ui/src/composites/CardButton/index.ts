export { AnimatedCardButtonContainer } from "./AnimatedCardButtonContainer";
export { CardBackground, createCardStyle } from "./CardBackground";
export { CardButton } from "./CardButton";
export { WebHoverWrap } from "./WebHoverWrap";
