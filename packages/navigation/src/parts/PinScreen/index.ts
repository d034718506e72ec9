export { CheckPin } from "./CheckPin";
export { CreatePinScreen } from "./CreatePinScreen";
export { CreatePinScreenStateImpl } from "./CreatePinScreenState";
export { PinKeyboardButtonWeb } from "./PinKeyboardButtonWeb";
export { PinScreen, type PinScreenProps } from "./PinScreen";
export { DELAY_FOR_VISIBLE_FULL_PIN, FULL_PIN_LENGTH, getLockoutText } from "./pinLengthAndLockout";
export {
  type CreatePinTexts,
  type PinScreenTexts,
  useCheckPinTexts,
  useConfirmPinTexts,
  useCreatePinTexts,
  useSecurePinTextsNew,
  useSecurePinTextsOld,
} from "./pinTexts";
export { UpdatePinCard } from "./UpdatePinCard";
export { useCheckPinContainer, useSetPin } from "./useCheckPinContainer";
