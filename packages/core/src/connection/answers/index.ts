export { readAnswer, readEvent } from "./readAnswer";
export { restoreReturnedValues } from "./returnedValues";
