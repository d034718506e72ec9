export { DataFormState } from "./DataFormState";
export { useDataForm } from "./useDataForm";
export { useIsInView } from "./useIsInView";
export { useSaveData } from "./useSaveData";
