export { asScreen } from "./asScreen";
export { QuestionStep, StepHeader } from "./frames";
export { SettingsCard, StepCard, type StepViews } from "./StepCard";
export { goBelow, useWay } from "./useWay";
