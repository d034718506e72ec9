import { observer } from "mobx-react-lite";
import { useTabBarLayout } from "ui";
import type { PhoneTabProps } from "../../../helpers";
import { SelectionForReceiveScreen } from "./SelectionForReceiveScreen";
import { usePromptCryptoToReceiveContainer } from "./usePromptCryptoToReceiveContainer";

export const PromptCryptoToReceiveBinding = observer(function PromptCryptoToReceiveBinding({
  navigation,
  route,
}: PhoneTabProps<"PromptCryptoToReceive">) {
  const { height } = useTabBarLayout();
  const screen = usePromptCryptoToReceiveContainer({
    params: route.params,
    setParams: navigation.setParams,
    isFocused: navigation.isFocused,
    goBack: () => navigation.navigate("ListWallets"),
    showQrToReceiveCrypto: (params) => navigation.navigate("ShowQrToReceiveCrypto", params),
    goToBuy: () => navigation.navigate("PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }),
    onReceivePress: () => navigation.navigate("PromptCryptoToReceive", { isNotEmptyScreen: true }),
  });
  return <SelectionForReceiveScreen {...screen} extra={{ bottom: height }} />;
});
