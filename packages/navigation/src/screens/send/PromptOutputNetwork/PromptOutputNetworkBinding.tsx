import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen, type PhoneScreenProps, type WidePageProps } from "../../../helpers";
import { useWay } from "../../../way";
import { usePromptOutputNetwork } from "./usePromptOutputNetwork";

export const PromptOutputNetworkBinding = observer(function PromptOutputNetworkBinding(
  screen: PhoneScreenProps<"PromptOutputNetwork"> | WidePageProps<"PromptOutputNetwork">,
) {
  return <NetworkSelectionScreen {...usePromptOutputNetwork(screen)} goBack={useWay().back} />;
});
