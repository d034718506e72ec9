/*
 * Adapts the fee step to the wide layout. Giving the container an `onBack` makes it show the
 * header, whose button leads to the address form.
 */
import { goBackOrTo, type WidePageProps } from "../../../way";
import { PromptCommissionForSendingContainer } from "./PromptCommissionForSendingContainer";

export function LargePromptCommissionForSendingBinding(screen: WidePageProps<"PromptCommissionForSending">) {
  const { navigation, route } = screen;
  return (
    <PromptCommissionForSendingContainer
      screen={screen}
      onBack={() => goBackOrTo("PromptOutputAddress", navigation, { isEditable: true, ...route.params })}
    />
  );
}
