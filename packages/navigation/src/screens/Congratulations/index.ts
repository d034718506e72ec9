export * from "./CongratulationsBinding";
