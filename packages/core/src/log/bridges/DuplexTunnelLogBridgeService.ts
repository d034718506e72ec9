import { batchDisposers, type Disposer, TUNNEL_INCOMING_MESSAGE, TUNNEL_OUTGOING_MESSAGE } from "common";
import {
  hideValues,
  isPersonalMethod,
  type JsonRpcId,
  type JsonRpcMessage,
  type StringToJsonTunnelAdapter,
} from "../../connection";
import type { LogProviderService } from "../LogProviderService";
import type { LogContent } from "../LogService";
import { formatJson } from "./formatJson";

export class JsonRpcLogContent implements LogContent {
  constructor(
    private readonly _incoming: boolean,
    private readonly _message: JsonRpcMessage,
  ) {}

  get body(): string {
    return `${this._incoming ? "<--" : "-->"} ${formatJson(this._message)}`;
  }
}

/** Writes every JSON-RPC message to the debug log, but not what users tell about themselves. */
export class DuplexTunnelLogBridgeService {
  private readonly _personalCalls = new Set<JsonRpcId>();

  constructor(
    private readonly root: { readonly log: Pick<LogProviderService, "write"> },
    private readonly _tunnel: Pick<StringToJsonTunnelAdapter, "io">,
  ) {}

  subscribe(): Disposer {
    const { log } = this.root;
    return batchDisposers(
      this._tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (message) =>
        log.write(new JsonRpcLogContent(true, this._hidePersonalAnswer(message))),
      ),
      this._tunnel.io.listen(TUNNEL_OUTGOING_MESSAGE, (message) =>
        log.write(new JsonRpcLogContent(false, this._hidePersonalParams(message))),
      ),
    );
  }

  private _hidePersonalParams(message: JsonRpcMessage): JsonRpcMessage {
    if (!("method" in message && isPersonalMethod(message.method))) {
      return message;
    }
    if (message.id !== undefined) {
      this._personalCalls.add(message.id);
    }
    return { ...message, params: hideValues(message.params) };
  }

  private _hidePersonalAnswer(message: JsonRpcMessage): JsonRpcMessage {
    return "result" in message && this._personalCalls.delete(message.id)
      ? { ...message, result: hideValues(message.result) }
      : message;
  }
}
