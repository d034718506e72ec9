import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../helpers";
import { SelectionForReceiveScreen } from "./SelectionForReceiveScreen";
import { usePromptCryptoToReceiveContainer } from "./usePromptCryptoToReceiveContainer";

export const LargePromptCryptoToReceiveBinding = observer(function LargePromptCryptoToReceiveBinding({
  navigation,
  route,
}: WidePageProps<"PromptCryptoToReceive">) {
  const screen = usePromptCryptoToReceiveContainer({
    params: route.params,
    setParams: navigation.setParams,
    isFocused: navigation.isFocused,
    goBack: () => navigation.navigate("ListWallets"),
    showQrToReceiveCrypto: (params) => navigation.navigate("ShowQrToReceiveCrypto", params),
    goToBuy: () => navigation.navigate("PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }),
    onReceivePress: () => navigation.navigate("PromptCryptoToReceive", { isNotEmptyScreen: true }),
  });
  return <SelectionForReceiveScreen {...screen} />;
});
