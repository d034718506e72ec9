import { type PhoneScreenProps, replaceScreen } from "../../../helpers";
import { PromptCommissionForSendingContainer } from "./PromptCommissionForSendingContainer";

export function PromptCommissionForSendingBinding(screen: PhoneScreenProps<"PromptCommissionForSending">) {
  const { navigation, route } = screen;
  return (
    <PromptCommissionForSendingContainer
      screen={screen}
      onBack={() =>
        navigation.canGoBack()
          ? navigation.goBack()
          : replaceScreen(navigation, "PromptOutputAddress", { isEditable: true, ...route.params })
      }
    />
  );
}
