import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { NetworkSelectionScreen, replaceScreen, type WidePageProps } from "../../../helpers";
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
      goBack={() =>
        navigation.canGoBack()
          ? navigation.goBack()
          : replaceScreen(navigation, "PromptOutputAddress", route.params)
      }
    />
  );
});
