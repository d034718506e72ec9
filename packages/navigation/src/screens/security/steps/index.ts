export { closePrompt } from "./closePrompt";
export { SecurityCard } from "./SecurityCard";
export { useSecuritySteps } from "./useSecuritySteps";
