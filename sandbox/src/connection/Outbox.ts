import type { ServerEvent } from "api";
import { type Connection, notification } from "./Connection";

/** Holds events back while a call is being handled, so that its answer is sent first. */
export class Outbox {
  private frames: { to: Connection; frame: string }[] = [];

  post(to: Connection, event: ServerEvent): void {
    if (this.frames.length === 0) {
      queueMicrotask(() => this.flush());
    }
    // Serialize the event now, because the state may change before the frame is sent.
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
