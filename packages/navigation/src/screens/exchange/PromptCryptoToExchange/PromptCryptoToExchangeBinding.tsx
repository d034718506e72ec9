import { navigateToTab } from "core";
import { EXTRA_BOTTOM_OFFSET } from "ui";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { PromptCryptoToExchangeContainer } from "./PromptCryptoToExchangeContainer";

export function PromptCryptoToExchangeBinding(screen: PhoneScreenProps<"PromptCryptoToExchange">) {
  const receive = (activeTab: "receive" | "buy") =>
    navigateToTab(screen.navigation, "PromptCryptoToReceive", { activeTab });
  return (
    <PromptCryptoToExchangeContainer
      screen={screen}
      onBack={() => closeScreen(screen)}
      onReceivePress={() => receive("receive")}
      onBuyCryptoPress={() => receive("buy")}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    />
  );
}
