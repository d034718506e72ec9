export { CongratulationsBinding } from "./CongratulationsBinding";
