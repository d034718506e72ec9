/*
 * Checks which usage events reach the server, using a whole test app. Events are queued until the
 * user has signed in, so the tests sign in and let the clock tick before they read the server's
 * calls.
 */
import { ThemeKind } from "common/views";
import { expect, it } from "vitest";
import { RouteKind } from "../navigation/routeModel";
import { createTestRoot } from "../testing";
import { EventType } from ".";

async function openApp() {
  const app = await createTestRoot();
  // Reads the calls anew each time, as more of them arrive during a test.
  const getEvents = () =>
    app.server.calls("events.create").map(({ params }) => params as { type: string; meta: object });
  return { ...app, getEvents };
}

it("sends the latest hundred usage events, one at a time, after the user has signed in", async () => {
  const { root, server, signIn, tick, getEvents } = await openApp();
  // Adds 101 taps, one more than the queue holds, so tap 0 is dropped and 1 to 100 remain.
  for (let tap = 0; tap <= 100; tap += 1) {
    root.analyticsNotificationService.addEvent({ name: EventType.ScreenTap, meta: { tap } });
  }
  // The failed call is recorded too. Each tap must appear exactly once, which shows that the queue
  // goes on without repeating it.
  server.failNext("events.create");
  // While the first answer is held back, a second call would show that events aren't sent one at a
  // time.
  const release = server.hold("events.create");
  await signIn("Ann");
  await tick(0);
  expect(getEvents()).toHaveLength(1);
  release();
  await tick(0);
  const taps = getEvents().flatMap(({ meta }) => ("tap" in meta ? [meta.tap] : []));
  expect(taps).toEqual(Array.from({ length: 100 }, (_, index) => index + 1));
});

it("masks secrets in the stack trace of an error", async () => {
  const { root, signIn, tick, getEvents } = await openApp();
  // The secret sits in JSON within a longer text, so masking by field name alone wouldn't find it.
  const stack = 'Error: refused {"pin":"1234"}';
  root.analyticsNotificationService.addEvent({ name: EventType.FrontendError, meta: { stack } });
  await signIn("Ann");
  await tick(0);
  expect(getEvents().at(-1)?.meta).toEqual({ stack: 'Error: refused {"pin":"***"}' });
});

it("reports an unreachable server only once, together with the screen that was open", async () => {
  const { root, network, signIn, connect, tick, getEvents } = await openApp();
  await signIn("Ann");
  root.navigationContainerState.setState([
    {
      route: {
        kind: RouteKind.PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE,
        params: { secret: "JBFHX9CSUMMI2IFV" },
      },
    },
  ]);
  network.disconnect();
  // Leaves the app offline long enough for it to give up. The event can be sent only after the
  // connection is back.
  await tick(60_000);
  network.connect();
  root.connectionSpawner.enable();
  await connect();
  await tick(0);
  const unreachable = getEvents().filter(({ type }) => type === "socket_unreachable");
  // The pattern allows no "?" or "=", so a path with a query, where the secret could appear, would
  // fail.
  expect(unreachable).toEqual([
    { type: "socket_unreachable", meta: { url: expect.stringMatching(/^\w+$/) } },
  ]);
});

it("reports the user's theme when the app starts, and again after each change", async () => {
  const { root, signIn, tick, getEvents } = await openApp();
  // Changed before signing in, so the initial "auto" and this "dark" are both queued and arrive in
  // order.
  root.appearance.setThemeMode(ThemeKind.Dark);
  await signIn("Ann");
  await tick(0);
  expect(getEvents().filter(({ type }) => type === "preference")).toEqual(
    ["auto", "dark"].map((theme) => ({ type: "preference", meta: { theme } })),
  );
});
