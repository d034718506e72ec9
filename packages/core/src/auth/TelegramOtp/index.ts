export { useSendTelegramOtp } from "./useSendTelegramOtp";
