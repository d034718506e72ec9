import { useRoot } from "core";
import { useNavigationGetIsTransitioning } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { QrCodeScreen } from "./QrCodeScreen";

export function ScanQrCodeScannerBinding({ navigation }: ScreenProps<"ScanQrCodeScanner">) {
  const { qrCodeHandler } = useRoot();
  const way = useAppNavigation();
  return (
    <QrCodeScreen
      getIsTransitioning={useNavigationGetIsTransitioning(navigation)}
      onClose={way.back}
      onHistoryPress={() => way.replace("ListQrCodeHistory")}
      onCodeScanned={(text) => {
        if (navigation.isFocused()) {
          void qrCodeHandler.handle(text);
        }
      }}
    />
  );
}
