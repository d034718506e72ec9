import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { RPCTimeoutErrorModalScreen } from "./RPCTimeoutErrorModalScreen";

/** Lies over the screens while something waits to be loaded again. The only way on is to load it. */
export const RPCTimeoutErrorModalStack = observer(function RPCTimeoutErrorModalStack() {
  const { rpcTimeoutErrorVisibility } = useRoot();
  return rpcTimeoutErrorVisibility.isVisible ? (
    <RPCTimeoutErrorModalScreen onClose={() => rpcTimeoutErrorVisibility.callRegisteredAction()} />
  ) : null;
});
