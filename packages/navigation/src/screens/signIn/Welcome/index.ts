export { WelcomeBinding } from "./WelcomeBinding";
