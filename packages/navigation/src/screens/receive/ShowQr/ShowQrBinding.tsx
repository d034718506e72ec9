import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation, useLeaveWhen } from "../../../appNavigation";
import { ShowQrScreen } from "./ShowQrScreen";
import { useOwnAddress } from "./useOwnAddress";

/** Opens over the receive screen, in either layout. Alone it makes way for that one. */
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
