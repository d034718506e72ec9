export * from "./AnimatedCardButtonContainer";
export * from "./CardButton";
export * from "./WebHoverWrap";
