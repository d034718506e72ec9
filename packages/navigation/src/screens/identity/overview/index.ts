export { Verification } from "./Verification";
export { VerificationStatusText } from "./VerificationStatusText";
