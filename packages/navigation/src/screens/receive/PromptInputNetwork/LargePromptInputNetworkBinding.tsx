import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen, type WidePageProps } from "../../../helpers";
import { goBackOrToReceive } from "../goBackOrToReceive";
import { usePromptInputNetwork } from "./usePromptInputNetwork";

export const LargePromptInputNetworkBinding = observer(function LargePromptInputNetworkBinding(
  screen: WidePageProps<"PromptInputNetwork">,
) {
  return (
    <NetworkSelectionScreen
      {...usePromptInputNetwork(screen)}
      goBack={() => goBackOrToReceive(screen.navigation)}
    />
  );
});
