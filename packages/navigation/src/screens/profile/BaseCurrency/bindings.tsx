/*
 * Gives each of the two currency lists a page of its own, which goes back once the choice is
 * saved. The page makes room for the keyboard because the list has a search field.
 */
import { SettingsPage } from "ui";
import { useWay } from "../../../way";
import { BaseCurrencyList } from "./BaseCurrencyList";

export function PromptBaseCryptoBinding() {
  return (
    <SettingsPage keyboardAvoiding>
      <BaseCurrencyList kind="crypto" onDone={useWay().back} />
    </SettingsPage>
  );
}

export function PromptBaseFiatBinding() {
  return (
    <SettingsPage keyboardAvoiding>
      <BaseCurrencyList kind="fiat" onDone={useWay().back} />
    </SettingsPage>
  );
}
