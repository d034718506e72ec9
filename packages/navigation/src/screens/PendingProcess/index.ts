export * from "./PendingProcessBinding";
