/*
 * Connects the route to the phone form, through the same container hook as the wide layout, so
 * both behave alike.
 */
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { ExchangeFormScreen } from "./ExchangeFormScreen";
import { usePromptExchangeReceiptContainer } from "./usePromptExchangeReceiptContainer";

export const PromptExchangeReceiptBinding = observer(function PromptExchangeReceiptBinding(
  screen: ScreenProps<"PromptExchangeReceipt">,
) {
  return <ExchangeFormScreen form={usePromptExchangeReceiptContainer(screen)} />;
});
