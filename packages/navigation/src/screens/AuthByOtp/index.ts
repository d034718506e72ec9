export * from "./AuthByOtpBinding";
