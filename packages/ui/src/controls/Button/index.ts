export { Button, ButtonIconPosition, type ButtonProps, type Labelled } from "./Button";
export { ButtonColor, ButtonVariant } from "./buttonStyle";
export { PressableNativeFeedback, type PressableNativeFeedbackProps } from "./PressableNativeFeedback";
export { SimpleButton } from "./SimpleButton";
export { WideBackButton } from "./WideBackButton";
