export { DataFormState } from "./DataFormState";
export { useDataForm } from "./useDataForm";
export { useSaveData } from "./useSaveData";
