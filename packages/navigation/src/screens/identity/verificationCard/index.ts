export { VerificationCard } from "./VerificationCard";
