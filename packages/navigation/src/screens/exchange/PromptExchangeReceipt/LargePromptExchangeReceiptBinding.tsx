/*
 * Connects the route to the wide form. The container hook reads observable state during this
 * render, so the component has to be an observer.
 */
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { ExchangeFormWideScreen } from "./ExchangeFormWideScreen";
import { usePromptExchangeReceiptContainer } from "./usePromptExchangeReceiptContainer";

export const LargePromptExchangeReceiptBinding = observer(function LargePromptExchangeReceiptBinding(
  screen: ScreenProps<"PromptExchangeReceipt">,
) {
  return <ExchangeFormWideScreen form={usePromptExchangeReceiptContainer(screen)} />;
});
