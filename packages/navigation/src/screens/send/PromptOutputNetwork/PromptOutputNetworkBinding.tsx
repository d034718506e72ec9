import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen, type PhoneScreenProps } from "../../../helpers";
import { usePromptOutputNetwork } from "./usePromptOutputNetwork";

export const PromptOutputNetworkBinding = observer(function PromptOutputNetworkBinding(
  screen: PhoneScreenProps<"PromptOutputNetwork">,
) {
  return <NetworkSelectionScreen {...usePromptOutputNetwork(screen)} />;
});
