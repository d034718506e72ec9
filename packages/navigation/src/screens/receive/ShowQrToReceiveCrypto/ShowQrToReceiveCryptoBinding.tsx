import { observer } from "mobx-react-lite";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { ReceiveCryptoScreen } from "./ReceiveCryptoScreen";
import { useReceiveCryptoScreenProps } from "./useReceiveCryptoScreenProps";

export const ShowQrToReceiveCryptoBinding = observer(function ShowQrToReceiveCryptoBinding({
  route,
}: PhoneScreenProps<"ShowQrToReceiveCrypto"> | WidePageProps<"ShowQrToReceiveCrypto">) {
  return <ReceiveCryptoScreen {...useReceiveCryptoScreenProps(route.params)} />;
});
