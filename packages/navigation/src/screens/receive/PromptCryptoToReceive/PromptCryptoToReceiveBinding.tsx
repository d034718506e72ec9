/*
 * Renders the currency selection for the phone layout, with the same hook and screen component as
 * the wide one, so both behave alike.
 */
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { SelectionForReceiveScreen } from "./SelectionForReceiveScreen";
import { usePromptCryptoToReceiveContainer } from "./usePromptCryptoToReceiveContainer";

export const PromptCryptoToReceiveBinding = observer(function PromptCryptoToReceiveBinding(
  screen: ScreenProps<"PromptCryptoToReceive">,
) {
  return <SelectionForReceiveScreen {...usePromptCryptoToReceiveContainer(screen)} />;
});
