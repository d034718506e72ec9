export { RPCTimeoutErrorModalStack } from "./RPCTimeoutErrorModalStack";
export { RPCTimeoutErrorNotice } from "./RPCTimeoutErrorNotice";
