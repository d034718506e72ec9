/*
 * Keeps one value from the server and asks for it again whenever the connection opens. A subclass
 * supplies the question as `_ask`; `subscribe` watches the connection status and hands `_load` to
 * `retryUntilLoaded`, and a successful answer lands in `_latest`. A failed answer leaves the
 * earlier value in place.
 */
import {
  batchDisposers,
  ConnectionStatus,
  type Disposer,
  type Either,
  type JsonRpcCaller,
  retryUntilLoaded,
} from "common";
import { makeObservable, observableRef, reaction, runInAction } from "mobx";

export interface ServerDataRoot {
  readonly connectionState: { readonly latestStatus: ConnectionStatus };
  readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
}

/**
 * Data that the server provides. It's loaded again on every connection, because it may have changed in the meantime.
 */
export abstract class BaseServerData<T> {
  protected _latest?: T = undefined;

  constructor(
    protected readonly root: ServerDataRoot,
    private readonly _ask: (client: JsonRpcCaller) => Promise<Either<T>>,
  ) {
    makeObservable<this, "_latest">(this, { _latest: observableRef });
  }

  /**
   * Call this before the connection opens, because `reaction` doesn't run its effect for the
   * initial status.
   */
  subscribe(): Disposer {
    let stop: Disposer | undefined;
    return batchDisposers(
      reaction(
        () => this.root.connectionState.latestStatus === ConnectionStatus.Open,
        (isOpen) => {
          // Ends the retries of the previous connection first, so that two loops never run side by
          // side.
          stop?.();
          stop = isOpen ? retryUntilLoaded(() => this._load()) : undefined;
        },
      ),
      () => stop?.(),
    );
  }

  private async _load(): Promise<boolean> {
    const answer = await this._ask(this.root.tovrinWalletJsonRpcClient);
    if (answer.success) {
      runInAction(() => {
        this._latest = answer.right;
      });
    }
    return answer.success;
  }
}
