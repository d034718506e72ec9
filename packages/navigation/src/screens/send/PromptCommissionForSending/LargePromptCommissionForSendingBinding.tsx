import { replaceScreen, type WidePageProps } from "../../../helpers";
import { PromptCommissionForSendingContainer } from "./PromptCommissionForSendingContainer";

export function LargePromptCommissionForSendingBinding(screen: WidePageProps<"PromptCommissionForSending">) {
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
