export { ExchangeAttemptsService, type ExchangeQuote } from "./ExchangeAttemptsService";
