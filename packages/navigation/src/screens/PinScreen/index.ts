export * from "./CheckPin";
export * from "./CreatePinScreen";
export { CreatePinScreenStateImpl } from "./CreatePinScreenState";
export * from "./PinScreen";
export * from "./pin";
export * from "./pinTexts";
export * from "./UpdatePinCard";
export * from "./useCheckPinContainer";
