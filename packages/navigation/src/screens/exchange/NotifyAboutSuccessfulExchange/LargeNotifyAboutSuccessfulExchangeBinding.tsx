import { CommonActions } from "@react-navigation/native";
import { goBackOrHome, type WidePageProps } from "../../../helpers";
import { NotifyAboutSuccessfulExchangeContainer } from "./NotifyAboutSuccessfulExchangeContainer";

export function LargeNotifyAboutSuccessfulExchangeBinding({
  navigation,
  route,
}: WidePageProps<"NotifyAboutSuccessfulExchange">) {
  return (
    <NotifyAboutSuccessfulExchangeContainer
      params={route.params}
      onSubmit={() =>
        navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: "ListWallets" }] }))
      }
      onBuyCrypto={() => navigation.navigate("PromptCryptoToReceive", { activeTab: "buy" })}
      onBack={() => goBackOrHome(navigation)}
    />
  );
}
