/*
 * Shows the network choice for receiving as a full selection screen. The hook supplies the
 * networks and the selection handler, and this component adds the title and the way back.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { NetworkSelectionScreen } from "../../../parts";
import { usePromptReceiveNetwork } from "./usePromptReceiveNetwork";

export const LargePromptReceiveNetworkBinding = observer(function LargePromptReceiveNetworkBinding({
  route,
}: ScreenProps<"PromptReceiveNetwork">) {
  const strings = useStrings();
  return (
    <NetworkSelectionScreen
      {...usePromptReceiveNetwork(route.params)}
      title={strings["receiveCryptoScreen.networkBottomSheet.title"]}
      goBack={useAppNavigation().back}
    />
  );
});
