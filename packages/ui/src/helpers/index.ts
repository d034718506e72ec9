export {
  useIsExchangeAllowed,
  useIsSuspended,
  useIsSuspendedOrBanned,
  useStateErrorColor,
  useStateErrorIcon,
  useStateErrorText,
} from "./accountRestrictions";
export { capitalizeFirstLetter } from "./capitalizeFirstLetter";
export { filterCurrencySelectionItems } from "./filterCurrencySelectionItems";
export { focusField } from "./focusField";
export { getStoreLink } from "./getStoreLink";
export {
  useFocusInputOnNavigationFocus,
  useIsScreenVisible,
  useNavigationGetIsFocused,
  useNavigationGetIsTransitioning,
} from "./screenFocus";
export { useAbbreviateText } from "./useAbbreviateText";
export { useBaseErrorDescription } from "./useBaseErrorDescription";
export { useCryptoCurrencies } from "./useCryptoCurrencies";
export { useGlobalWebNumberInput } from "./useGlobalWebNumberInput";
export { useHasTakenLong } from "./useHasTakenLong";
export * from "./useSetTwoFaGenerateSecret";
