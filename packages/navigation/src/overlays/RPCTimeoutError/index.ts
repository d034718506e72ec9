export { RPCTimeoutErrorModalStack } from "./RPCTimeoutErrorModalStack";
