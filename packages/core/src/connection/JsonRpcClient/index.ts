export * from "./createJsonRpcTimeoutErrorMessage";
export * from "./JsonRpcClientService";
