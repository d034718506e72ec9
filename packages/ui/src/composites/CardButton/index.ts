export { AnimatedCardButtonContainer } from "./AnimatedCardButtonContainer";
export { CardButton } from "./CardButton";
export { WebHoverWrap } from "./WebHoverWrap";
