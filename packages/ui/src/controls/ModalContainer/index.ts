export * from "./ModalContainer";
