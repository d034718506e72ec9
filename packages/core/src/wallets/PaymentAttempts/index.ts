export { ExchangeAttemptsService, type ExchangeQuote } from "./ExchangeAttemptsService";
export { PaymentProgress } from "./PaymentAttempt";
export { PaymentAttempts } from "./PaymentAttempts";
export { type Withdrawal, WithdrawalAttemptsService } from "./WithdrawalAttemptsService";
