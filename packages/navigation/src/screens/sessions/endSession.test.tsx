/*
 * Tests ending a session through the whole app, in the phone layout and the wide one. The prompt
 * is already in the navigation state when the app renders, so the sessions must load while it's
 * open. The test server records the deletions, and the navigation state tells where the user ends
 * up.
 */
import type { OpaqueId } from "api";
import { RouteKind } from "core";
import { createTestRoot } from "core/testing";
import { TabBarProvider } from "ui";
import { describe, expect, it } from "vitest";
import { SmallNavigationRoot } from "../../phone";
import { renderAndSettle } from "../../testing/renderAndSettle";
import { renderWideLayout } from "../../testing/renderWideLayout";
import { LargeNavigationRoot } from "../../wide";

const QUESTION = "Want to end your session?";
const PHONE = "iPhone 15, Ios 17.3";

const { LIST_ACTIVE_SESSIONS_ROUTE, PROMPT_SESSION_DELETION } = RouteKind;

describe.each([
  // The last value is the route that stays open if the session no longer exists. The phone must leave the prompt,
  // because its screen would be invisible but still block the list.
  ["on a phone", 400, <SmallNavigationRoot key="phone" />, LIST_ACTIVE_SESSIONS_ROUTE],
  ["in a wide window", 1280, <LargeNavigationRoot key="wide" />, PROMPT_SESSION_DELETION],
])("%s", (_, width, navigation, stepWithoutSession) => {
  /** Renders the app with the prompt to end a session already open, as if a link had opened it. */
  async function openPrompt(chooseSession: (ids: OpaqueId[]) => OpaqueId | undefined) {
    const app = await createTestRoot();
    const { root, server } = app;
    app.resize(width);
    await app.signIn("demo");
    await root.activeSessionsStore.refresh();
    const sessionId = chooseSession(root.activeSessionsStore.other?.map(({ id }) => id) ?? []) ?? "";
    // The sessions were loaded above only to choose an id. Without the reset, the prompt would
    // find them in the store already, unlike after opening a link.
    root.activeSessionsStore.reset();
    root.navigationContainerState.setState([
      { route: { kind: RouteKind.LIST_SECURITY_SETTINGS_ROUTE } },
      { route: { kind: LIST_ACTIVE_SESSIONS_ROUTE } },
      { route: { kind: PROMPT_SESSION_DELETION, params: { sessionId } } },
    ]);
    const rendered = await renderAndSettle(app, <TabBarProvider>{navigation}</TabBarProvider>);
    return {
      ...rendered,
      sessionId,
      // Returns the parameters of each deletion, so a test also notices a second call or a wrong
      // id.
      getEnded: () => server.calls("sessions.delete").map(({ params }) => params),
      getSteps: () => root.navigationContainerState.latestState?.map(({ route }) => route.kind),
    };
  }

  it("ends only the session that the prompt is about", async () => {
    const { sessionId, press, settle, sees, getEnded, getSteps } = await openPrompt(([first]) => first);
    expect([QUESTION, PHONE].map(sees)).toEqual([true, true]);
    press("End");
    await settle();
    // The other device must stay in the list: only the session that the question was about is
    // gone.
    expect([QUESTION, PHONE, "Pixel 8, Android 14"].map(sees)).toEqual([false, false, true]);
    expect(getEnded()).toEqual([{ session_id: sessionId }]);
    expect(getSteps()?.at(-1)).toBe(LIST_ACTIVE_SESSIONS_ROUTE);
  });

  it("shows the session list instead of the prompt if the session has already ended", async () => {
    // No session has the id `over`, which looks to the app like a session that has ended.
    const { sees, getSteps, settle } = await openPrompt(() => "over");
    await settle();
    expect([QUESTION, PHONE].map(sees)).toEqual([false, true]);
    // Both layouts show the list now, but the wide one keeps the prompt as its last route.
    expect(getSteps()?.at(-1)).toBe(stepWithoutSession);
  });
});

it("returns to the security settings from the list that replaced the prompt for an ended session", async () => {
  // No route for the list lies below the prompt here, so going back has to lead straight to the
  // settings.
  const { sees, press, settle } = await renderWideLayout("demo", [
    { route: { kind: RouteKind.LIST_SECURITY_SETTINGS_ROUTE } },
    { route: { kind: PROMPT_SESSION_DELETION, params: { sessionId: "over" } } },
  ]);
  press("Go back, Active");
  await settle();
  // "Blocked IPs" is a row of the menu, so seeing it shows that the card has left the list.
  expect([PHONE, "Blocked IPs"].map(sees)).toEqual([false, true]);
});
