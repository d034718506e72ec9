import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen } from "../../../parts";
import { type PhoneScreenProps, useWay, type WidePageProps } from "../../../way";
import { usePromptOutputNetwork } from "./usePromptOutputNetwork";

export const PromptOutputNetworkBinding = observer(function PromptOutputNetworkBinding(
  screen: PhoneScreenProps<"PromptOutputNetwork"> | WidePageProps<"PromptOutputNetwork">,
) {
  return <NetworkSelectionScreen {...usePromptOutputNetwork(screen)} goBack={useWay().back} />;
});
