import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen } from "../../../parts";
import { type ScreenProps, useAppNavigation } from "../../../way";
import { usePromptInputNetwork } from "./usePromptInputNetwork";

export const PromptInputNetworkBinding = observer(function PromptInputNetworkBinding({
  route,
}: ScreenProps<"PromptInputNetwork">) {
  return <NetworkSelectionScreen {...usePromptInputNetwork(route.params)} goBack={useAppNavigation().back} />;
});
