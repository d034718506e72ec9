/*
 * Connects the QR code screen to the phone's navigation in two variants, which differ only in how
 * they open the history. Both render `Scanner`, which handles closing and passes the scanned text
 * to the shared handler while the screen has the focus.
 */
import { CommonActions } from "@react-navigation/native";
import { ROOT, useRoot } from "core";
import { useNavigationGetIsTransitioning } from "ui";
import { type PhoneScreenProps, replaceScreen } from "../../../way";
import { QrCodeScreen } from "./QrCodeScreen";

type Screen = PhoneScreenProps<"ScanQrCodeScanner">;

export function ShowQrCodeScannerBinding(screen: Screen) {
  return (
    <Scanner screen={screen} onHistoryPress={() => replaceScreen(screen.navigation, "ListQrCodeHistory")} />
  );
}

/** It lies over the pages. The history is one of them. */
export function LargeShowQrCodeScannerBinding(screen: Screen) {
  // Nested under `ROOT` in the reset, this makes the history the only page there and removes the
  // scanner from the stack.
  const state = { index: 0, routes: [{ name: "ListQrCodeHistory" }] };
  return (
    <Scanner
      screen={screen}
      onHistoryPress={() =>
        screen.navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: ROOT, state }] }))
      }
    />
  );
}

/**
 * If the scanner is the first route, there is nothing to go back to, so closing resets the stack
 * to `ROOT`.
 */
function Scanner({ screen: { navigation }, onHistoryPress }: { screen: Screen; onHistoryPress: () => void }) {
  const { qrCodeHandler } = useRoot();
  return (
    <QrCodeScreen
      getIsTransitioning={useNavigationGetIsTransitioning(navigation)}
      onClose={() =>
        navigation.canGoBack()
          ? navigation.goBack()
          : navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: ROOT }] }))
      }
      onHistoryPress={onHistoryPress}
      onCodeScanned={(text) => {
        if (navigation.isFocused()) {
          void qrCodeHandler.handle(text);
        }
      }}
    />
  );
}
