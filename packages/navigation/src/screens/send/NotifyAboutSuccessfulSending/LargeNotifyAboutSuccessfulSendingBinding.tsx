import { CommonActions } from "@react-navigation/native";
import { goBackOrHome, type WidePageProps } from "../../../helpers";
import { NotifyAboutSuccessfulSendingContainer } from "./NotifyAboutSuccessfulSendingContainer";

export function LargeNotifyAboutSuccessfulSendingBinding({
  navigation,
  route,
}: WidePageProps<"NotifyAboutSuccessfulSending">) {
  return (
    <NotifyAboutSuccessfulSendingContainer
      params={route.params}
      onSubmit={() =>
        navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: "ListWallets" }] }))
      }
      onBuyCrypto={() => navigation.navigate("PromptCryptoToReceive", { activeTab: "buy" })}
      onBack={() => goBackOrHome(navigation)}
    />
  );
}
