import { observer } from "mobx-react-lite";
import { type PhoneScreenProps, replaceScreen } from "../../../helpers";
import { SendConfirmScreen } from "./SendConfirmScreen";
import { useSendConfirmation } from "./useSendConfirmation";

export const PromptConfirmationToSendCryptoBinding = observer(function PromptConfirmationToSendCryptoBinding(
  screen: PhoneScreenProps<"PromptConfirmationToSendCrypto">,
) {
  const { navigation, route } = screen;
  return (
    <SendConfirmScreen
      confirmation={useSendConfirmation(screen)}
      onBackPress={() =>
        navigation.canGoBack()
          ? navigation.goBack()
          : replaceScreen(navigation, "PromptOutputAddress", route.params)
      }
    />
  );
});
