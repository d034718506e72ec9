import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../way";
import { ExchangeFormWideScreen } from "./ExchangeFormWideScreen";
import { usePromptExchangeReceiptContainer } from "./usePromptExchangeReceiptContainer";

export const LargePromptExchangeReceiptBinding = observer(function LargePromptExchangeReceiptBinding(
  screen: WidePageProps<"PromptExchangeReceipt">,
) {
  return <ExchangeFormWideScreen form={usePromptExchangeReceiptContainer(screen)} />;
});
