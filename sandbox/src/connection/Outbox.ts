import type { ServerEvent } from "api";
import { type Connection, notification } from "./Connection";

/** Keeps events back until the answer of the call that caused them has left. */
export class Outbox {
  private frames: { to: Connection; frame: string }[] = [];

  post(to: Connection, event: ServerEvent): void {
    if (this.frames.length === 0) {
      queueMicrotask(() => this.flush());
    }
    // Written now: the state may change before the frame leaves.
    this.frames.push({ to, frame: notification("event", event) });
  }

  flush(): void {
    const frames = this.frames;
    this.frames = [];
    for (const { to, frame } of frames) {
      to.send(frame);
    }
  }
}
