/*
 * Two screens around one BaseCurrencyList, which differ only in the kind of currency they ask for.
 * The list reports through onDone that it has finished, and only then does the binding close its
 * own screen.
 */
import { closeScreen, type PhoneScreenProps } from "../../../helpers";
import { SecurityPage } from "../../security/SecurityPage";
import { BaseCurrencyList } from "./BaseCurrencyList";

export function PromptBaseCryptoBinding(screen: PhoneScreenProps<"PromptBaseCryptoSetting">) {
  return (
    <SecurityPage keyboardAvoiding>
      <BaseCurrencyList kind="crypto" onDone={() => closeScreen(screen)} />
    </SecurityPage>
  );
}

export function PromptBaseFiatBinding(screen: PhoneScreenProps<"PromptBaseFiatSetting">) {
  return (
    <SecurityPage keyboardAvoiding>
      <BaseCurrencyList kind="fiat" onDone={() => closeScreen(screen)} />
    </SecurityPage>
  );
}
