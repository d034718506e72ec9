/*
 * Listens to both directions of a JSON-RPC tunnel and writes one log record per message. A record
 * holds the message itself and turns it into text only when its body is read, so messages cost
 * little until someone opens the log.
 */
import { batchDisposers, type Disposer, TUNNEL_INCOMING_MESSAGE, TUNNEL_OUTGOING_MESSAGE } from "common";
import type { JsonRpcMessage, StringToJsonTunnelAdapter } from "../../connection";
import type { LogProviderService } from "../LogProviderService";
import type { LogContent } from "../LogService";
import { formatJson } from "./formatJson";

export class JsonRpcLogContent implements LogContent {
  constructor(
    private readonly _incoming: boolean,
    private readonly _message: JsonRpcMessage,
  ) {}

  get body(): string {
    // An outgoing message starts with "--> {" and an incoming one with "<-- {", followed by the
    // indented JSON.
    return `${this._incoming ? "<--" : "-->"} ${formatJson(this._message)}`;
  }
}

/** Writes JSON-RPC messages to the debug log. */
export class DuplexTunnelLogBridgeService {
  constructor(
    private readonly root: { readonly log: Pick<LogProviderService, "write"> },
    private readonly _tunnel: Pick<StringToJsonTunnelAdapter, "io">,
  ) {}

  /**
   * The listeners stay active until the returned disposer is called. It covers both directions.
   */
  subscribe(): Disposer {
    const { log } = this.root;
    return batchDisposers(
      this._tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (message) =>
        log.write(new JsonRpcLogContent(true, message)),
      ),
      this._tunnel.io.listen(TUNNEL_OUTGOING_MESSAGE, (message) =>
        log.write(new JsonRpcLogContent(false, message)),
      ),
    );
  }
}
