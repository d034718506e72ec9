export * from "./useSendTelegramOtp";
