import { hasRouteInHistory, navigateToTab, ROOT } from "core";
import { closeScreen, goToSmallHomeStackTab, type PhoneScreenProps } from "../../../helpers";
import { NotifyAboutSuccessfulSendingContainer } from "./NotifyAboutSuccessfulSendingContainer";

export function NotifyAboutSuccessfulSendingBinding(
  screen: PhoneScreenProps<"NotifyAboutSuccessfulSending">,
) {
  const { navigation, route } = screen;
  return (
    <NotifyAboutSuccessfulSendingContainer
      params={route.params}
      onSubmit={() =>
        hasRouteInHistory(navigation.getState(), ROOT as never)
          ? navigation.popTo(ROOT)
          : goToSmallHomeStackTab("ListWallets", navigation)
      }
      onBuyCrypto={() => navigateToTab(navigation, "PromptCryptoToReceive", { activeTab: "buy" })}
      onBack={() => closeScreen(screen)}
    />
  );
}
