/*
 * Shows the network choice for a new address in the phone layout, taking the hook's parameters
 * from the route.
 */
import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { NetworkSelectionScreen } from "../../../parts";
import { usePromptInputNetwork } from "./usePromptInputNetwork";

export const PromptInputNetworkBinding = observer(function PromptInputNetworkBinding({
  route,
}: ScreenProps<"PromptInputNetwork">) {
  return <NetworkSelectionScreen {...usePromptInputNetwork(route.params)} goBack={useAppNavigation().back} />;
});
