export { isWebIOS, useShareAvailable } from "./platform";
export { useBoolean } from "./useBoolean";
export { type DateFormatting, useDateFormatting } from "./useDateFormatting";
export { useSize } from "./useSize";
export { useTemplates } from "./useTemplates";
