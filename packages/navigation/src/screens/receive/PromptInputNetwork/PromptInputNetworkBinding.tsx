import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen } from "../../../parts";
import { type ScreenProps, useWay } from "../../../way";
import { usePromptInputNetwork } from "./usePromptInputNetwork";

export const PromptInputNetworkBinding = observer(function PromptInputNetworkBinding({
  route,
}: ScreenProps<"PromptInputNetwork">) {
  return <NetworkSelectionScreen {...usePromptInputNetwork(route.params)} goBack={useWay().back} />;
});
