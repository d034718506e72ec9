/*
 * Connects the shared QR history screen to the wide page: the hook supplies data and handlers, and
 * going back uses `goBackOrHome` with this page's navigation.
 */
import { observer } from "mobx-react-lite";
import { goBackOrHome, type WidePageProps } from "../../../helpers";
import { QrCodeHistoryScreen } from "./QrCodeHistoryScreen";
import { useQrCodeHistory } from "./useQrCodeHistory";

export const LargeListQrCodeHistoryBinding = observer(function LargeListQrCodeHistoryBinding(
  screen: WidePageProps<"ListQrCodeHistory">,
) {
  return (
    <QrCodeHistoryScreen history={useQrCodeHistory(screen)} goBack={() => goBackOrHome(screen.navigation)} />
  );
});
