/*
 * Connects the QR code screen to the app's navigation and passes scanned text to the shared
 * handler, while closing and opening the history go through `appNavigation`.
 */
import { useRoot } from "core";
import { useNavigationGetIsTransitioning } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { QrCodeScreen } from "./QrCodeScreen";

export function ScanQrCodeScannerBinding({ navigation }: ScreenProps<"ScanQrCodeScanner">) {
  const { qrCodeHandler } = useRoot();
  const appNavigation = useAppNavigation();
  return (
    <QrCodeScreen
      getIsTransitioning={useNavigationGetIsTransitioning(navigation)}
      onClose={appNavigation.back}
      onHistoryPress={() => appNavigation.replace("ListQrCodeHistory")}
      onCodeScanned={(text) => {
        // Text that arrives while another screen has the focus is dropped.
        if (navigation.isFocused()) {
          void qrCodeHandler.handle(text);
        }
      }}
    />
  );
}
