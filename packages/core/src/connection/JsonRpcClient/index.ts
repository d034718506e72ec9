export { createJsonRpcTimeoutErrorMessage } from "./createJsonRpcTimeoutErrorMessage";
export { JsonRpcClientService } from "./JsonRpcClientService";
export { hideValues, isPersonalMethod } from "./personalMethods";
