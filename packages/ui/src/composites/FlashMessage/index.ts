export * from "./FlashMessageInstance";
