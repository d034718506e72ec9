export { TwoFaCard } from "./TwoFaCard";
