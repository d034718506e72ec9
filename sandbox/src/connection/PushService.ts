/**
 * Hands each message straight to the callback registered for its token, or queues it by token
 * until `connect` registers one and replays the queue, oldest first.
 */
type Data = Record<string, string>;

const MAX_PENDING = 20;

/**
 * Simulates the phone's push service. The latest `MAX_PENDING` messages for a disconnected device wait until it
 * connects.
 */
export class PushService {
  private readonly receivers = new Map<string, (data: Data) => void>();
  private readonly waiting = new Map<string, Data[]>();

  send(token: string, data: Data): void {
    const receive = this.receivers.get(token);
    if (receive) {
      receive(data);
    } else {
      this.waiting.set(token, [...(this.waiting.get(token) ?? []), data].slice(-MAX_PENDING));
    }
  }

  connect(token: string, receive: (data: Data) => void): () => void {
    this.receivers.set(token, receive);
    for (const data of this.waiting.get(token) ?? []) {
      receive(data);
    }
    this.waiting.delete(token);
    // A newer `connect` may have replaced this callback, and a late disconnect of the old one must
    // not remove it.
    return () => {
      if (this.receivers.get(token) === receive) {
        this.receivers.delete(token);
      }
    };
  }
}
