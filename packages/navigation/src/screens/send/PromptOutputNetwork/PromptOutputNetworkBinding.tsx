import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen } from "../../../parts";
import { type ScreenProps, useAppNavigation } from "../../../way";
import { usePromptOutputNetwork } from "./usePromptOutputNetwork";

export const PromptOutputNetworkBinding = observer(function PromptOutputNetworkBinding(
  screen: ScreenProps<"PromptOutputNetwork">,
) {
  return <NetworkSelectionScreen {...usePromptOutputNetwork(screen)} goBack={useAppNavigation().back} />;
});
