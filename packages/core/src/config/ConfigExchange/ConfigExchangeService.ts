import type { JsonRpcResult } from "api";
import type { ConnectionStatus, Disposer, JsonRpcCaller } from "common";
import { action, makeObservable, observableRef, runInAction } from "mobx";
import { onEachConnection } from "../onEachConnection";

type ExchangeConfig = JsonRpcResult<"config.exchange">;

/** Whether the server offers exchanges at all. Asked anew on every connection. */
export class ConfigExchangeService {
  private _exchangeConfig?: ExchangeConfig;

  constructor(
    private readonly root: {
      readonly connectionState: { readonly latestStatus: ConnectionStatus };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable<this, "_exchangeConfig">(this, { _exchangeConfig: observableRef, reset: action });
  }

  subscribe(): Disposer {
    return onEachConnection(this.root, () => this._load());
  }

  get exchangeConfig(): ExchangeConfig | undefined {
    return this._exchangeConfig;
  }

  reset(): void {
    this._exchangeConfig = undefined;
  }

  private async _load(): Promise<void> {
    const config = await this.root.tovrinWalletJsonRpcClient.call("config.exchange", {});
    if (config.success) {
      runInAction(() => {
        this._exchangeConfig = config.right;
      });
    }
  }
}
