export { LayoutNavigationContainer } from "./LayoutNavigationContainer";
export { PromptSheet } from "./PromptSheet";
export { goToDefaultPreviousScreen } from "./phoneNavigation";
export { HeaderWithInitialFocus, ScreenWithInitialFocus } from "./ScreenWithInitialFocus";
export { SettingsCard, StepCard, type StepViews, useCardState } from "./StepCard";
export type { PhoneParams, ScreenProps } from "./screenProps";
export { formatBrowserTabTitle, formatScreenTitle, type ScreenTitle, withAppName } from "./screenTitle";
export {
  getRouteHistory,
  goToSmallHomeStackTab,
  replaceWithResultScreen,
  useStackNavigateBack,
} from "./stackActions";
export { PromptStep, StepHeader } from "./stepHeaderAndPrompt";
export { useAppNavigation } from "./useAppNavigation";
export { useCloseWhenBackgrounded } from "./useCloseWhenBackgrounded";
export { useCloseWhenCovered } from "./useCloseWhenCovered";
export { useCurrentScreen } from "./useCurrentScreen";
export { useLeaveScreenWhen } from "./useLeaveScreenWhen";
export {
  useRedirectToNotFound,
  useRedirectToNotFoundIfNoAddress,
  useRedirectToNotFoundIfNoWalletWithId,
} from "./useRedirectToNotFound";
export { useSaveDraft } from "./useSaveDraft";
export { withRouteParams } from "./withRouteParams";
