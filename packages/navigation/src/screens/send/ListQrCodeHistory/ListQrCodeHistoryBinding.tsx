import { observer } from "mobx-react-lite";
import { closeScreen, type PhoneScreenProps } from "../../../helpers";
import { QrCodeHistoryScreen } from "./QrCodeHistoryScreen";
import { useQrCodeHistory } from "./useQrCodeHistory";

export const ListQrCodeHistoryBinding = observer(function ListQrCodeHistoryBinding(
  screen: PhoneScreenProps<"ListQrCodeHistory">,
) {
  return <QrCodeHistoryScreen history={useQrCodeHistory(screen)} goBack={() => closeScreen(screen)} />;
});
