/*
 * Once subscribed, asks for `config.exchange` through the base class whenever the connection
 * opens, and exposes the latest successful answer until `reset` drops it.
 */
import type { JsonRpcResult } from "api";
import { action, makeObservable } from "mobx";
import { BaseServerData, type ServerDataRoot } from "../BaseServerData";

type ExchangeConfig = JsonRpcResult<"config.exchange">;

/** Whether the server offers exchanges at all. */
export class ConfigExchangeService extends BaseServerData<ExchangeConfig> {
  constructor(root: ServerDataRoot) {
    super(root, (client) => client.call("config.exchange", {}));
    makeObservable(this, { reset: action });
  }

  get exchangeConfig(): ExchangeConfig | undefined {
    return this._latest;
  }

  reset(): void {
    this._latest = undefined;
  }
}
