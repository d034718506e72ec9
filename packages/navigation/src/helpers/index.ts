export { AccountStatusHelp } from "./AccountStatusHelp";
export { area, loadAreas } from "./area";
export { barHelp } from "./barHelp";
export { ChangeQuestion, QuestionSheet } from "./ChangeQuestion";
export * from "./CryptoSuccess";
export * from "./camera";
export * from "./currencyPicker";
export { DetailsBox, DetailsRow } from "./DetailsRow";
export { useDoublePressGuard, waitOutDoublePress } from "./doublePress";
export { EmptyWalletList } from "./EmptyWalletList";
export * from "./history";
export { LayoutNavigation } from "./LayoutNavigation";
export * from "./networkSelection";
export { PageMemoryProvider, usePageMemory } from "./pageMemory";
export * from "./protectedChange";
export { provideAddress, provideReceiveParams, type ReceiveParams } from "./provideAddress";
export { type RouteText, withAppName, writeDocumentTitle, writeRouteText } from "./routeText";
export { ScreenFocus } from "./ScreenFocus";
export type { PhoneParams, PhoneScreenProps, PhoneTabProps, WidePageProps } from "./screenProps";
export { splitAddress } from "./splitAddress";
export {
  closeScreen,
  createTabState,
  goBackOrFallbackToTab,
  goBackOrHome,
  goBackOrTo,
  goToSmallHomeStackTab,
  replaceScreen,
  useStackNavigateBack,
} from "./stackActions";
export { TelegramWidget } from "./TelegramWidget";
export { toHeading } from "./toHeading";
export { useCanOpen } from "./useCanOpen";
export { useCopy } from "./useCopy";
export { useCopyAndShare } from "./useCopyAndShare";
export { useGoOnWhen } from "./useGoOnWhen";
export { useIsLong } from "./useIsLong";
export { useKeepTyped } from "./useKeepTyped";
export { useLoadUntilThere } from "./useLoadUntilThere";
export { useLoadWhenReady } from "./useLoadWhenReady";
export { useOneAtATime } from "./useOneAtATime";
export { useOpen } from "./useOpen";
export {
  useRedirectToNotFound,
  useRedirectToNotFoundIfForeignAddress,
  useRedirectToNotFoundIfNoAddress,
  useRedirectToNotFoundIfNoWalletWithId,
} from "./useRedirectToNotFound";
export { useRetryAfterTimeout, useRetryWithWallets } from "./useRetryAfterTimeout";
export { WalletSummary } from "./WalletSummary";
export { YesNoQuestion } from "./YesNoQuestion";
