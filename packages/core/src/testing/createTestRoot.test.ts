/*
 * Takes the simulated app through a sign-in, a restart on the same phone and a sign-out.
 */
import { expect, it } from "vitest";
import { WELCOME } from "../auth";
import { createTestRoot } from ".";

it("signs a user in and keeps them signed in after a restart", async () => {
  const { root, signIn, restart } = await createTestRoot();
  expect(Date.now()).toBe(Date.UTC(2025, 0, 15, 12));
  await signIn("a new user");
  expect(root.accountStore.state?.result?.base_fiat).toBe("USD");

  const next = await restart();
  // No signIn here: readiness has to come from what survived the restart.
  await next.until(() => next.root.appStateHelper.isReadyToMakeRequests);
  await next.root.authClient.signOut();
  expect(next.root.authNavigationHelper.route).toEqual({ kind: WELCOME });
});
