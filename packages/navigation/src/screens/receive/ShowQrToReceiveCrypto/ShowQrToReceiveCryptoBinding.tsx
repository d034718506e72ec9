import { observer } from "mobx-react-lite";
import { type PhoneScreenProps, useCanOpen, useWay, type WidePageProps } from "../../../way";
import { ReceiveCryptoScreen } from "./ReceiveCryptoScreen";
import { useReceiveCryptoScreenProps } from "./useReceiveCryptoScreenProps";

export const ShowQrToReceiveCryptoBinding = observer(function ShowQrToReceiveCryptoBinding({
  route: { params },
}: PhoneScreenProps<"ShowQrToReceiveCrypto"> | WidePageProps<"ShowQrToReceiveCrypto">) {
  const canOpen = useCanOpen();
  const way = useWay();
  const screen = useReceiveCryptoScreenProps({
    params,
    listInputAddresses: (next) => way.open("ListInputAddresses", next),
    promptReceiveNetwork: (next) => way.open("PromptReceiveNetwork", next),
    promptReceiveCurrency: (next) => way.open("PromptCryptoToReceive", next),
    generatePayMeLink: canOpen("GeneratePayMeLink")
      ? (next) => way.open("GeneratePayMeLink", next)
      : undefined,
    showQr: () => way.open("ShowQr", params),
    setParams: way.keep,
    goToRoot: way.home,
  });
  return <ReceiveCryptoScreen {...screen} />;
});
