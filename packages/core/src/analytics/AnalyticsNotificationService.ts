import { type Disposer, type JsonRpcCaller, maskSecrets, TaskCounter } from "common";
import { action, makeObservable, observableShallow, reaction, runInAction } from "mobx";
import type { AnalyticsEvent } from "./events";

const MAX_EVENTS = 100;

/** Sends usage events to the server in the background, one after the other. If one fails, it isn't sent again. */
export class AnalyticsNotificationService {
  private readonly _queue: AnalyticsEvent[] = [];
  private readonly _calls = new TaskCounter();

  constructor(
    private readonly root: {
      readonly appStateHelper: { readonly isReadyToMakeRequests: boolean };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable<this, "_queue">(this, { _queue: observableShallow, addEvent: action, reset: action });
  }

  subscribe(): Disposer {
    return reaction(
      () =>
        this.root.appStateHelper.isReadyToMakeRequests && !this._calls.isRunning && this._queue.length > 0,
      (isDue) => {
        if (isDue) {
          void this._calls.run(() => this._sendNext());
        }
      },
      { fireImmediately: true },
    );
  }

  /** Masks the secrets in the event. If the queue is full, the oldest event is dropped. */
  addEvent({ name, meta }: AnalyticsEvent): void {
    this._queue.push({ name, meta: maskSecrets(meta) as AnalyticsEvent["meta"] });
    if (this._queue.length > MAX_EVENTS) {
      this._queue.shift();
    }
  }

  reset(): void {
    this._queue.length = 0;
  }

  private async _sendNext(): Promise<void> {
    const event = runInAction(() => this._queue.shift());
    if (event) {
      await this.root.tovrinWalletJsonRpcClient.call("events.create", { type: event.name, meta: event.meta });
    }
  }
}
