/*
 * Shows the network choice on the phone, where the list and the selection come from the shared
 * hook and going back is plain back navigation.
 */
import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { NetworkSelectionScreen } from "../../../parts";
import { usePromptOutputNetwork } from "./usePromptOutputNetwork";

export const PromptOutputNetworkBinding = observer(function PromptOutputNetworkBinding(
  screen: ScreenProps<"PromptOutputNetwork">,
) {
  return <NetworkSelectionScreen {...usePromptOutputNetwork(screen)} goBack={useAppNavigation().back} />;
});
