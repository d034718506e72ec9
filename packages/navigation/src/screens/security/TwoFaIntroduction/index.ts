export { TwoFaIntroductionBinding } from "./TwoFaIntroductionBinding";
