/*
 * Shows the network choice for a new address in the wide layout, where the page's props themselves
 * serve as the hook's parameters.
 */
import { observer } from "mobx-react-lite";
import { goBackOrTo, NetworkSelectionScreen, type WidePageProps } from "../../../helpers";
import { usePromptInputNetwork } from "./usePromptInputNetwork";

export const LargePromptInputNetworkBinding = observer(function LargePromptInputNetworkBinding(
  screen: WidePageProps<"PromptInputNetwork">,
) {
  return (
    <NetworkSelectionScreen
      {...usePromptInputNetwork(screen)}
      goBack={() => goBackOrTo("PromptCryptoToReceive", screen.navigation)}
    />
  );
});
