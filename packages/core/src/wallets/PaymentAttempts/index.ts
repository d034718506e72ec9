export { PaymentProgress } from "./Attempt";
export { ExchangeAttemptsService, type ExchangeQuote } from "./ExchangeAttemptsService";
export { PaymentAttempts } from "./PaymentAttempts";
export { type Withdrawal, WithdrawalAttemptsService } from "./WithdrawalAttemptsService";
