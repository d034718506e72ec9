export * from "./RPCTimeoutErrorModalStack";
