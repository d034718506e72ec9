/*
 * Builds the crypto and fiat currency pickers from one factory that takes a state class. Each
 * screen creates its own state from the root and hands it to the shared list.
 */
import { variance } from "common/views";
import { type Root, useRoot } from "core";
import { useState } from "react";
import { View } from "react-native";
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
    // The initializer runs once per mounted screen, so the search text outlives re-renders.
    const [state] = useState(() => new State(root));
    return (
      <Page>
        <BaseCurrencyList state={state} onDone={useWay().back} />
      </Page>
    );
  };
}

const Page = variance(View)(({ palette }) => ({ root: { flex: 1, backgroundColor: palette.uiPrimary } }));

export const PromptBaseCryptoBinding = createScreen(BaseCryptoSettingsBindingState);
export const PromptBaseFiatBinding = createScreen(BaseFiatSettingsBindingState);
