/*
 * Shows the first exchange step in the wide layout, with the data and handlers of the shared hook.
 */
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET } from "ui";
import { goBackOrHome, type WidePageProps } from "../../../way";
import { SelectionForExchangeScreen } from "./SelectionForExchangeScreen";
import { usePromptSourceCryptoToExchangeContainer } from "./usePromptSourceCryptoToExchangeContainer";

export const LargePromptSourceCryptoToExchangeBinding = observer(
  function LargePromptSourceCryptoToExchangeBinding(screen: WidePageProps<"PromptSourceCryptoToExchange">) {
    // The order of the props matters: `onBack` follows the spread, so it replaces the hook's
    // handler, which only calls `goBack`.
    return (
      <SelectionForExchangeScreen
        {...usePromptSourceCryptoToExchangeContainer(screen)}
        onBack={() => goBackOrHome(screen.navigation)}
        extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      />
    );
  },
);
