/*
 * Builds the crypto and fiat currency pickers as full pages from one component factory. The
 * factory fixes the `kind` that the shared list receives, and the list's `onDone` goes back in the
 * app's navigation.
 */
import { variance } from "common/views";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { useAppNavigation } from "../../../appNavigation";
import { BaseCurrencyList } from "./BaseCurrencyList";

function createScreen(kind: ComponentProps<typeof BaseCurrencyList>["kind"]) {
  return function BaseCurrencyScreen() {
    return (
      <Page>
        <BaseCurrencyList kind={kind} onDone={useAppNavigation().back} />
      </Page>
    );
  };
}

const Page = variance(View)(({ palette }) => ({ root: { flex: 1, backgroundColor: palette.uiPrimary } }));

export const PromptBaseCryptoBinding = createScreen("crypto");
export const PromptBaseFiatBinding = createScreen("fiat");
