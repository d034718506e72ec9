/*
 * Shows the network choice as a wide page. Going back needs a named target and the route's
 * parameters here, so that the address form can be given the values entered so far.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { goBackOrTo, NetworkSelectionScreen, type WidePageProps } from "../../../helpers";
import { usePromptOutputNetwork } from "./usePromptOutputNetwork";

export const LargePromptOutputNetworkBinding = observer(function LargePromptOutputNetworkBinding(
  screen: WidePageProps<"PromptOutputNetwork">,
) {
  const strings = useStrings();
  const { navigation, route } = screen;
  return (
    <NetworkSelectionScreen
      {...usePromptOutputNetwork(screen)}
      title={strings["promptOutputNetwork.title"]}
      goBack={() => goBackOrTo("PromptOutputAddress", navigation, route.params)}
    />
  );
});
