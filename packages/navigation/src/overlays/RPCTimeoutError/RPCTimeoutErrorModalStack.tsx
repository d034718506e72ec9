import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { RPCTimeoutErrorModalScreen } from "./RPCTimeoutErrorModalScreen";

/**
 * Covers the screens if the server hasn't answered in time, or has rejected a request that a screen can't do without.
 * The user can only continue by loading again.
 */
export const RPCTimeoutErrorModalStack = observer(function RPCTimeoutErrorModalStack() {
  const { rpcTimeoutErrorVisibility } = useRoot();
  return rpcTimeoutErrorVisibility.isVisible ? (
    <RPCTimeoutErrorModalScreen onClose={() => rpcTimeoutErrorVisibility.callRegisteredAction()} />
  ) : null;
});
