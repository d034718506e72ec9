import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen } from "../../../parts";
import { goBackOrTo, type WidePageProps } from "../../../way";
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
