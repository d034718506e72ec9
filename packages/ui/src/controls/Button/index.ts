export * from "./Button";
export { ButtonColor, ButtonVariant } from "./buttonLook";
export * from "./PressableNativeFeedback";
export * from "./SimpleButton";
