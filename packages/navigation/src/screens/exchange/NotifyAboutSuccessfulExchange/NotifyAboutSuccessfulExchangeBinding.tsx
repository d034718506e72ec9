import { hasRouteInHistory, navigateToTab, ROOT } from "core";
import { closeScreen, goToSmallHomeStackTab, type PhoneScreenProps } from "../../../helpers";
import { NotifyAboutSuccessfulExchangeContainer } from "./NotifyAboutSuccessfulExchangeContainer";

export function NotifyAboutSuccessfulExchangeBinding(
  screen: PhoneScreenProps<"NotifyAboutSuccessfulExchange">,
) {
  const { navigation, route } = screen;
  return (
    <NotifyAboutSuccessfulExchangeContainer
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
