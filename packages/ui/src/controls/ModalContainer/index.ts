export { ModalContainer } from "./ModalContainer";
