export { WithdrawalAttemptsService, WithdrawalProgress } from "./WithdrawalAttemptsService";
