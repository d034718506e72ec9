import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { ShowQrScreen } from "./ShowQrScreen";
import { useOwnAddress } from "./useOwnAddress";

/**
 * Shows an address as a QR code on top of the previous screen, in both layouts. If there is no previous screen, the
 * receive screen opens instead of the QR code.
 */
export const ShowQrBinding = observer(function ShowQrBinding({
  navigation,
  route: { params },
}: ScreenProps<"ShowQr">) {
  const appNavigation = useAppNavigation();
  const address = useOwnAddress(params);
  const canGoBack = navigation.canGoBack();
  useLeaveScreenWhen(!canGoBack, () => appNavigation.replace("ShowQrToReceiveCrypto", params));
  return canGoBack && address ? <ShowQrScreen {...address} onClose={appNavigation.back} /> : null;
});
