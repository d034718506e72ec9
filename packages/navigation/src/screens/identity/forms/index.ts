export { DataForm } from "./DataForm";
export { DataFormState } from "./DataFormState";
export { type DataFormOptions, useDataForm } from "./useDataForm";
