export { DecimalInput } from "./DecimalInput";
export { FieldButton } from "./FieldButton";
export { FormError } from "./FormError";
export { IconPosition, Input, type InputProps, InputVariant } from "./Input";
export { InputType } from "./inputType";
export { NothingFound } from "./NothingFound";
export { SearchHeader } from "./SearchHeader";
export { VerificationCodeInput } from "./VerificationCodeInput";
