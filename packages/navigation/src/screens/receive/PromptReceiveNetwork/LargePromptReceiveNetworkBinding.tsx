import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen, type WidePageProps } from "../../../helpers";
import { getPreviousPage } from "../getPreviousPage";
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
      goBack={() =>
        navigation.canGoBack() ? navigation.goBack() : navigation.navigate("ListInputAddresses", route.params)
      }
    />
  );
});
