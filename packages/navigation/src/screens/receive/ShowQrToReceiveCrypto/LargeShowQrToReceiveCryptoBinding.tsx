/*
 * Connects the wide receive page to navigation. Each callback opens another page,
 * `useReceiveCryptoScreenProps` turns them and the route's parameters into props, and
 * `ReceiveCryptoScreen` draws the result.
 */
import { observer } from "mobx-react-lite";
import { useCanOpen, type WidePageProps } from "../../../helpers";
import { ReceiveCryptoScreen } from "./ReceiveCryptoScreen";
import { useReceiveCryptoScreenProps } from "./useReceiveCryptoScreenProps";

export const LargeShowQrToReceiveCryptoBinding = observer(function LargeShowQrToReceiveCryptoBinding({
  navigation,
  route: { params },
}: WidePageProps<"ShowQrToReceiveCrypto">) {
  // `generatePayMeLink` stays undefined if the user can't open that page.
  const canOpen = useCanOpen();
  const screen = useReceiveCryptoScreenProps({
    params,
    listInputAddresses: (next) => navigation.navigate("ListInputAddresses", next),
    promptReceiveNetwork: (next) => navigation.navigate("PromptReceiveNetwork", next),
    promptReceiveCurrency: (next) => navigation.navigate("PromptCryptoToReceive", next),
    generatePayMeLink: canOpen("GeneratePayMeLink")
      ? (next) => navigation.navigate("GeneratePayMeLink", next)
      : undefined,
    // Passes on this route's own parameters, so the QR page gets the same address.
    showQr: () => navigation.navigate("ShowQr", params),
    setParams: navigation.setParams,
    goToRoot: () => navigation.navigate("ListWallets"),
  });
  return <ReceiveCryptoScreen {...screen} />;
});
