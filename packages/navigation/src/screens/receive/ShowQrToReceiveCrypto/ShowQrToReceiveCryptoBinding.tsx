/*
 * Turns the params of the route into props for the receive screen. The hook has to run inside an
 * observer, which this component is.
 */
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { ReceiveCryptoScreen } from "./ReceiveCryptoScreen";
import { useReceiveCryptoScreenProps } from "./useReceiveCryptoScreenProps";

export const ShowQrToReceiveCryptoBinding = observer(function ShowQrToReceiveCryptoBinding({
  route,
}: ScreenProps<"ShowQrToReceiveCrypto">) {
  return <ReceiveCryptoScreen {...useReceiveCryptoScreenProps(route.params)} />;
});
