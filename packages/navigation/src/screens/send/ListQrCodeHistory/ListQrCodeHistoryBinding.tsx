/*
 * Connects the shared QR history screen to the app's navigation. Both hooks stand inline in the
 * JSX, but run on every render in the same order, as React requires.
 */
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { useAppNavigation } from "../../../appNavigation";
import { QrCodeHistoryScreen } from "./QrCodeHistoryScreen";
import { useQrCodeHistory } from "./useQrCodeHistory";

export const ListQrCodeHistoryBinding = observer(function ListQrCodeHistoryBinding(
  screen: ScreenProps<"ListQrCodeHistory">,
) {
  return <QrCodeHistoryScreen history={useQrCodeHistory(screen)} goBack={useAppNavigation().back} />;
});
