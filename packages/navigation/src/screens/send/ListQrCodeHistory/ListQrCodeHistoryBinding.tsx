import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../way";
import { useAppNavigation } from "../../../way";
import { QrCodeHistoryScreen } from "./QrCodeHistoryScreen";
import { useQrCodeHistory } from "./useQrCodeHistory";

export const ListQrCodeHistoryBinding = observer(function ListQrCodeHistoryBinding(
  screen: ScreenProps<"ListQrCodeHistory">,
) {
  return <QrCodeHistoryScreen history={useQrCodeHistory(screen)} goBack={useAppNavigation().back} />;
});
