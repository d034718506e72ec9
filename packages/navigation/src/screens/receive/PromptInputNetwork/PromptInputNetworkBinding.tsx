import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen, type PhoneScreenProps, type WidePageProps } from "../../../helpers";
import { useWay } from "../../../way";
import { usePromptInputNetwork } from "./usePromptInputNetwork";

export const PromptInputNetworkBinding = observer(function PromptInputNetworkBinding(
  screen: PhoneScreenProps<"PromptInputNetwork"> | WidePageProps<"PromptInputNetwork">,
) {
  return <NetworkSelectionScreen {...usePromptInputNetwork(screen)} goBack={useWay().back} />;
});
