import { ConnectionStatus, type Disposer } from "common";
import { reaction } from "mobx";

/** For settings of the server, which may differ after every loss of the connection. */
export function onEachConnection(
  root: { readonly connectionState: { readonly latestStatus: ConnectionStatus } },
  load: () => Promise<void>,
): Disposer {
  return reaction(
    () => root.connectionState.latestStatus === ConnectionStatus.Open,
    (isOpen) => {
      if (isOpen) {
        void load();
      }
    },
  );
}
