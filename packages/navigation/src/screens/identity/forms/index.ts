export { AccountDataForm } from "./AccountDataForm";
export { AccountDataFormState } from "./AccountDataFormState";
export { type AccountDataFormOptions, useAccountDataForm } from "./useAccountDataForm";
