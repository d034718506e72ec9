import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen } from "../../../parts";
import { type PhoneScreenProps, useWay, type WidePageProps } from "../../../way";
import { usePromptInputNetwork } from "./usePromptInputNetwork";

export const PromptInputNetworkBinding = observer(function PromptInputNetworkBinding({
  route,
}: PhoneScreenProps<"PromptInputNetwork"> | WidePageProps<"PromptInputNetwork">) {
  return <NetworkSelectionScreen {...usePromptInputNetwork(route.params)} goBack={useWay().back} />;
});
