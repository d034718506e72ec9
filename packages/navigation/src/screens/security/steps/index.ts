export { SecurityCard } from "./SecurityCard";
export { useSecuritySteps } from "./useSecuritySteps";
