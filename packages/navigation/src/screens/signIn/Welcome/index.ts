export { WelcomeBinding } from "./WelcomeBinding";
export type * from "./WelcomeGroupProps";
