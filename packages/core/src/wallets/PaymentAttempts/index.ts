export { ExchangeAttemptsService, type ExchangeQuote } from "./ExchangeAttemptsService";
export { PaymentAttempts, PaymentProgress } from "./PaymentAttempts";
export { type Withdrawal, WithdrawalAttemptsService } from "./WithdrawalAttemptsService";
