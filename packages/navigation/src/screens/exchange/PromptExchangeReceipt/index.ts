export { LargePromptExchangeReceiptBinding } from "./LargePromptExchangeReceiptBinding";
export { PromptExchangeReceiptBinding } from "./PromptExchangeReceiptBinding";
