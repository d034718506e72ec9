export { AnimatedCardButtonContainer } from "./AnimatedCardButtonContainer";
export { CardButton } from "./CardButton";
export { CardGround, createCardStyle } from "./CardGround";
export { WebHoverWrap } from "./WebHoverWrap";
