import { type Root, useRoot } from "core";
import { useState } from "react";
import { SettingsPage } from "ui";
import { useWay } from "../../../way";
import { BaseCurrencyList } from "./BaseCurrencyList";
import {
  BaseCryptoSettingsBindingState,
  type BaseCurrencySettingsState,
  BaseFiatSettingsBindingState,
} from "./BaseCurrencySettingsState";

function createScreen(State: new (root: Root) => BaseCurrencySettingsState) {
  return function BaseCurrencyScreen() {
    const root = useRoot();
    const [state] = useState(() => new State(root));
    return (
      <SettingsPage keyboardAvoiding>
        <BaseCurrencyList state={state} onDone={useWay().back} />
      </SettingsPage>
    );
  };
}

export const PromptBaseCryptoBinding = createScreen(BaseCryptoSettingsBindingState);
export const PromptBaseFiatBinding = createScreen(BaseFiatSettingsBindingState);
