import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen, type PhoneScreenProps } from "../../../helpers";
import { usePromptInputNetwork } from "./usePromptInputNetwork";

export const PromptInputNetworkBinding = observer(function PromptInputNetworkBinding(
  screen: PhoneScreenProps<"PromptInputNetwork">,
) {
  return <NetworkSelectionScreen {...usePromptInputNetwork(screen)} />;
});
