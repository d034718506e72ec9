import { SettingsPage } from "ui";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { BaseCurrencyList } from "./BaseCurrencyList";

export function PromptBaseCryptoBinding(screen: PhoneScreenProps<"PromptBaseCryptoSetting">) {
  return (
    <SettingsPage keyboardAvoiding>
      <BaseCurrencyList kind="crypto" onDone={() => closeScreen(screen)} />
    </SettingsPage>
  );
}

export function PromptBaseFiatBinding(screen: PhoneScreenProps<"PromptBaseFiatSetting">) {
  return (
    <SettingsPage keyboardAvoiding>
      <BaseCurrencyList kind="fiat" onDone={() => closeScreen(screen)} />
    </SettingsPage>
  );
}
