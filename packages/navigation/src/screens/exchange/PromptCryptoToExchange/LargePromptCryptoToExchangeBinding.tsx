/*
 * Supplies the wide layout's navigation handlers and bottom spacing, and leaves the list and the
 * handling of a choice to the container.
 */
import { EXTRA_BOTTOM_OFFSET } from "ui";
import { goBackOrHome, type WidePageProps } from "../../../way";
import { PromptCryptoToExchangeContainer } from "./PromptCryptoToExchangeContainer";

export function LargePromptCryptoToExchangeBinding(screen: WidePageProps<"PromptCryptoToExchange">) {
  const { navigation } = screen;
  // The container spreads the picker's props after these, so the picker wins wherever both define
  // one.
  return (
    <PromptCryptoToExchangeContainer
      screen={screen}
      onBack={() => goBackOrHome(navigation)}
      onReceivePress={() => navigation.navigate("PromptCryptoToReceive", { activeTab: "receive" })}
      onBuyCryptoPress={() =>
        navigation.navigate("PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true })
      }
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    />
  );
}
