/*
 * Mirrors the status, socket id and latest error of the tunnel in MobX observables. The tunnel's
 * events drive all changes through two actions, and the getters only read what these have stored.
 */
import { action, makeObservable, observableRef } from "mobx";
import { batchDisposers, type Disposer, type ErrorObject } from "../basics";
import { ConnectionStatus } from "./ConnectionStatus";
import { TUNNEL_INCOMING_ERROR } from "./tunnelEvents";
import type { WebSocketConnectionTunnelImpl } from "./WebSocketConnectionTunnel";

export class ConnectionStateService {
  private _latestStatus = ConnectionStatus.Closed;
  private _id?: string;
  private _latestError?: ErrorObject;

  constructor(
    private readonly root: {
      readonly connection: Pick<WebSocketConnectionTunnelImpl, "status" | "io" | "getId">;
    },
  ) {
    // The type argument lists the private members, because `makeObservable` accepts only public
    // ones by default.
    makeObservable<this, "_latestStatus" | "_id" | "_latestError" | "_setStatus" | "_setError">(this, {
      _latestStatus: observableRef,
      _id: observableRef,
      _latestError: observableRef,
      _setStatus: action,
      _setError: action,
    });
  }

  get latestStatus(): ConnectionStatus {
    return this._latestStatus;
  }

  /** The id of the latest socket, even after it has closed. */
  get id(): string | undefined {
    return this._id;
  }

  /** Why the latest connection failed. Cleared as soon as a connection opens. */
  get latestError(): ErrorObject | undefined {
    return this._latestError;
  }

  /**
   * Events before this call are missed: the status stays `Closed` until the next one arrives.
   */
  subscribe(): Disposer {
    const { status, io } = this.root.connection;
    return batchDisposers(
      status.domain.listen(({ theme }) => this._setStatus(theme)),
      io.listen(TUNNEL_INCOMING_ERROR, (error) => this._setError(error)),
    );
  }

  private _setStatus(status: ConnectionStatus): void {
    this._latestStatus = status;
    // The tunnel stores the id of a new socket before it sends `Connecting`, so the id read here
    // already belongs to that socket.
    this._id = this.root.connection.getId();
    // Don't clear the error on `Closed`: the tunnel sends the error of a failed socket just before
    // that status, so the cause would be lost at once.
    if (status === ConnectionStatus.Open) {
      this._latestError = undefined;
    }
  }

  private _setError(error: ErrorObject): void {
    this._latestError = error;
  }
}
