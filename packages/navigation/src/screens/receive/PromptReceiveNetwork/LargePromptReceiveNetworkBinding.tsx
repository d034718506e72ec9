import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { goBackOrTo, NetworkSelectionScreen, type WidePageProps } from "../../../helpers";
import { getPreviousPage } from "./getPreviousPage";
import { usePromptReceiveNetwork } from "./usePromptReceiveNetwork";

export const LargePromptReceiveNetworkBinding = observer(function LargePromptReceiveNetworkBinding(
  screen: WidePageProps<"PromptReceiveNetwork">,
) {
  const strings = useStrings();
  const { navigation, route } = screen;
  return (
    <NetworkSelectionScreen
      {...usePromptReceiveNetwork(screen, getPreviousPage(navigation))}
      title={strings["receiveCryptoScreen.networkBottomSheet.title"]}
      goBack={() => goBackOrTo("ListInputAddresses", navigation, route.params)}
    />
  );
});
