export { closePrompt } from "./closePrompt";
export { SecurityCard } from "./SecurityCard";
export { useAutomaticStep } from "./useAutomaticStep";
export { useSecuritySteps } from "./useSecuritySteps";
