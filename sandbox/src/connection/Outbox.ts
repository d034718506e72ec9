import type { ServerEvent } from "api";
import type { Connection } from "./Connection";

/** Keeps events back until the answer of the call that caused them has left. */
export class Outbox {
  private events: { to: Connection; event: ServerEvent }[] = [];

  post(to: Connection, event: ServerEvent): void {
    if (this.events.length === 0) {
      queueMicrotask(() => this.flush());
    }
    // A copy: the state may change before the event leaves.
    this.events.push({ to, event: structuredClone(event) });
  }

  flush(): void {
    const events = this.events;
    this.events = [];
    for (const { to, event } of events) {
      to.notify("event", event);
    }
  }
}
