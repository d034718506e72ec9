export { createJsonRpcTimeoutErrorMessage } from "./createJsonRpcTimeoutErrorMessage";
export { JsonRpcClientService } from "./JsonRpcClientService";
