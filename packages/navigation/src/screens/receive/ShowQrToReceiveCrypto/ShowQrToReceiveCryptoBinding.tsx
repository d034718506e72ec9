import { navigateToTab, ROOT } from "core";
import { observer } from "mobx-react-lite";
import { type PhoneScreenProps, useCanOpen } from "../../../helpers";
import { ReceiveCryptoScreen } from "./ReceiveCryptoScreen";
import { useReceiveCryptoScreenProps } from "./useReceiveCryptoScreenProps";

export const ShowQrToReceiveCryptoBinding = observer(function ShowQrToReceiveCryptoBinding({
  navigation,
  route: { params },
}: PhoneScreenProps<"ShowQrToReceiveCrypto">) {
  const canOpen = useCanOpen();
  const screen = useReceiveCryptoScreenProps({
    params,
    listInputAddresses: (next) => navigation.navigate("ListInputAddresses", next),
    promptReceiveNetwork: (next) => navigation.navigate("PromptReceiveNetwork", next),
    promptReceiveCurrency: (next) => navigateToTab(navigation, "PromptCryptoToReceive", next),
    generatePayMeLink: canOpen("GeneratePayMeLink")
      ? (next) => navigation.navigate("GeneratePayMeLink", next)
      : undefined,
    showQr: () => navigation.navigate("ShowQr", params),
    setParams: navigation.setParams,
    goToRoot: () => navigation.navigate(ROOT),
  });
  return <ReceiveCryptoScreen {...screen} />;
});
