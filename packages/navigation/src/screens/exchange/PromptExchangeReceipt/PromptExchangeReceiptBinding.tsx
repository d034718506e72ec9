import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../../way";
import { ExchangeFormScreen } from "./ExchangeFormScreen";
import { usePromptExchangeReceiptContainer } from "./usePromptExchangeReceiptContainer";

export const PromptExchangeReceiptBinding = observer(function PromptExchangeReceiptBinding(
  screen: PhoneScreenProps<"PromptExchangeReceipt">,
) {
  return <ExchangeFormScreen form={usePromptExchangeReceiptContainer(screen)} />;
});
