export * from "./PreCloseMessageBinding";
