import { observer } from "mobx-react-lite";
import { goBackOrTo, type WidePageProps } from "../../../helpers";
import { SendConfirmScreen } from "./SendConfirmScreen";
import { useSendConfirmation } from "./useSendConfirmation";

export const LargePromptConfirmationToSendCryptoBinding = observer(
  function LargePromptConfirmationToSendCryptoBinding(
    screen: WidePageProps<"PromptConfirmationToSendCrypto">,
  ) {
    const { navigation, route } = screen;
    return (
      <SendConfirmScreen
        confirmation={useSendConfirmation(screen)}
        onBackPress={() => goBackOrTo("PromptOutputAddress", navigation, route.params)}
      />
    );
  },
);
