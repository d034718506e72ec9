/*
 * Assembles the HTTP side of the sandbox from the modules that add its paths. A request passes the
 * CORS rule and the saving step; paths under `/api/` also go through recording, planned faults and
 * the maintenance check before their handler runs. Errors from all of these end in one handler
 * that turns them into JSON.
 */
import { RestErrorCode } from "api";
import { Hono } from "hono";
import { cors } from "hono/cors";
import type { SandboxControl } from "../control";
import { RestError } from "../domain/ApiError";
import type { Server } from "../Server";
import { addControlEndpoints } from "./controlEndpoints";
import { addNewsEndpoint } from "./news";
import { addPaymentPage } from "./paymentPage";
import { addPushMessagesPath } from "./pushMessages";
import type { RestApp } from "./RestApp";
import { serveBuiltApp } from "./serveBuiltApp";
import { addSignInEndpoints } from "./signIn";
import { addSignInProviderPages } from "./signInProviderPages";
import { addStatementEndpoint } from "./statementDownload";
import { addTelegramPages } from "./telegramPages";
import { isLoopbackUrl } from "./trustedOrigins";

export { fetchInProcess } from "./fetchInProcess";
export type { RestApp } from "./RestApp";

export function createRestApp(server: Server, control: SandboxControl, appFolder?: string): RestApp {
  const app: RestApp = new Hono();
  // Pages from other origins get no CORS header, so browsers don't let them read the answers.
  app.use(cors({ origin: (origin) => (isLoopbackUrl(origin) ? origin : null) }));
  // Saves after the handler has finished. Hono turns a thrown error into a response before `next`
  // returns, so changes made by a failed request are saved too.
  app.use(async (_, next) => {
    await next();
    server.save();
  });

  app.use("/api/*", async (c, next) => {
    const path = c.req.path.slice(1);
    // Requests without a JSON body, such as most GET requests, end up as undefined here, and their
    // query is recorded instead. Hono keeps the body it has read, so handlers can read it again.
    const body: unknown = await c.req.json().catch(() => undefined);
    server.records.addCall("rest", `${c.req.method} ${path}`, body ?? c.req.query());
    // Faults are looked up by the path without its first slash, such as `api/v1/news`.
    const fault = server.faults.take(path);
    if (fault.isDropped) {
      // This promise never settles, so the client gets no answer at all.
      await new Promise(() => {});
    }
    if (server.config.isMaintenance) {
      throw new RestError(RestErrorCode.Maintenance);
    }
    if (fault.error) {
      const { code = RestErrorCode.InvalidParams, message, data } = fault.error;
      throw new RestError(String(code), message, data);
    }
    if (fault.answer) {
      return Response.json(fault.answer.value);
    }
    await next();
    // The handler has already done its work at this point. Only the answer waits until the fault
    // releases it.
    await new Promise<void>((resolve) => fault.release(resolve));
  });

  // These have to follow the middleware above, because Hono applies middleware only to handlers
  // registered after it.
  addSignInEndpoints(app, server);
  addStatementEndpoint(app, server);
  addNewsEndpoint(app, server);
  addSignInProviderPages(app, server);
  addControlEndpoints(app, control);
  addPushMessagesPath(app, server);
  addPaymentPage(app, server);
  addTelegramPages(app, server);

  if (appFolder) {
    // Comes before the "/" route, so the built app gets the first chance to answer there.
    serveBuiltApp(app, appFolder);
  }
  app.get("/", (c) => c.text("The sandbox of Tovrin Wallet is running.\n"));
  app.notFound((c) =>
    c.json({ code: "not_found", message: `Unknown path ${c.req.method} ${c.req.path}` }, 404),
  );
  app.onError((error, c) => {
    if (error instanceof RestError) {
      return c.json(error.body, error.status);
    }
    // The stack goes to the log only, and the client gets a general message.
    server.log(`Fault: ${error.stack}`);
    return c.json({ code: "internal_error", message: "Internal error" }, 400);
  });
  return app;
}
