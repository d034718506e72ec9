/*
 * Renders the currency selection for the wide layout by handing the page's props to the shared
 * hook and its result to the shared screen.
 */
import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../way";
import { SelectionForReceiveScreen } from "./SelectionForReceiveScreen";
import { usePromptCryptoToReceiveContainer } from "./usePromptCryptoToReceiveContainer";

export const LargePromptCryptoToReceiveBinding = observer(function LargePromptCryptoToReceiveBinding(
  screen: WidePageProps<"PromptCryptoToReceive">,
) {
  return <SelectionForReceiveScreen {...usePromptCryptoToReceiveContainer(screen)} />;
});
