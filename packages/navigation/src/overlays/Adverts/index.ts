export { ModalStack } from "./ModalStack";
