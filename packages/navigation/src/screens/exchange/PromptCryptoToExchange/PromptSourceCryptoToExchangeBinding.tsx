/*
 * Shows the first exchange step as a tab, with the data and handlers of the shared hook.
 */
import { observer } from "mobx-react-lite";
import { useTabBarLayout } from "ui";
import type { PhoneTabProps } from "../../../way";
import { SelectionForExchangeScreen } from "./SelectionForExchangeScreen";
import { usePromptSourceCryptoToExchangeContainer } from "./usePromptSourceCryptoToExchangeContainer";

export const PromptSourceCryptoToExchangeBinding = observer(function PromptSourceCryptoToExchangeBinding(
  screen: PhoneTabProps<"PromptSourceCryptoToExchange">,
) {
  // The list gets the tab bar's height as bottom space, so that its last items aren't covered.
  const { height } = useTabBarLayout();
  return (
    <SelectionForExchangeScreen
      {...usePromptSourceCryptoToExchangeContainer(screen)}
      extra={{ bottom: height }}
    />
  );
});
