/*
 * Keeps one server-sent event stream open per request and writes whatever the push service hands
 * over for the given token as a JSON event. A request without a token fails before any stream
 * starts.
 */
import { RestErrorCode } from "api";
import { streamSSE } from "hono/streaming";
import { RestError } from "../domain/ApiError";
import type { Server } from "../Server";
import type { RestApp } from "./RestApp";

/** Sends push messages to browsers that simulate a phone. */
export function addPushMessagesPath(app: RestApp, { pushService }: Server): void {
  app.get("/dev/v1/push_messages", (c) => {
    const token = c.req.query("token");
    if (!token) {
      throw new RestError(RestErrorCode.InvalidParams, "The query parameter token is missing");
    }
    return streamSSE(c, async (stream) => {
      const disconnect = pushService.connect(
        token,
        (data) => void stream.writeSSE({ data: JSON.stringify(data) }),
      );
      // The stream would end as soon as this callback returned, so it waits here until the browser
      // goes away. Only then is the connection to the push service dropped.
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      disconnect();
    });
  });
}
