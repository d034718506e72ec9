import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation, useLeaveWhen } from "../../../appNavigation";
import { ShowQrScreen } from "./ShowQrScreen";
import { useOwnAddress } from "./useOwnAddress";

/**
 * Opens on top of the receive screen, in both layouts. If there is no screen below it, the receive screen replaces it.
 */
export const ShowQrBinding = observer(function ShowQrBinding({
  navigation,
  route: { params },
}: ScreenProps<"ShowQr">) {
  const way = useAppNavigation();
  const address = useOwnAddress(params);
  const canGoBack = navigation.canGoBack();
  useLeaveWhen(!canGoBack, () => way.replace("ShowQrToReceiveCrypto", params));
  return canGoBack && address ? <ShowQrScreen {...address} onClose={way.back} /> : null;
});
