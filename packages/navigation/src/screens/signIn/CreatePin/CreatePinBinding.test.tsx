/*
 * Types a new PIN twice on the real binding and checks the loading indicator, both when the server
 * accepts the PIN and when it refuses it.
 */
import { LoadingIndicatorStatus } from "common";
import { ASK_NEW_PIN, SHOW_AUTH_ERROR } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { renderApp } from "../../../testing/renderApp";
import { CreatePinBinding } from ".";

it.each([
  ["signs in with a PIN that the user has typed twice", false],
  ["hides the loading indicator if the server rejects the PIN", true],
])("%s", async (_, isRefused) => {
  const { root, server, tick, until } = await createTestRoot();
  await tick(0);
  await root.authClient.preSignIn({ provider: "google", token: "a new user" });
  await root.authClient.touch();
  expect(root.authNavigationHelper.route?.kind).toBe(ASK_NEW_PIN);
  if (isRefused) {
    server.failNext("api/v1/auth/set_pin");
  }

  const { page } = renderApp(root, <CreatePinBinding />);
  // Sends key events to the document as a keyboard would, then waits for the screen to handle the
  // full PIN.
  const type = async (pin: string) => {
    for (const key of pin) {
      act(() => void document.body.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true })));
    }
    await act(() => tick(500));
  };
  await type("1234");
  expect(page.textContent).toContain("Repeat your PIN code");
  const statuses: LoadingIndicatorStatus[] = [];
  // Records the status at the moment of a request, because by the end of typing the indicator is
  // hidden again.
  root.authClient.requests.domain.listen(() => statuses.push(root.loadingIndicator.loadingStatus));
  await type("1234");
  expect([...statuses, root.loadingIndicator.loadingStatus]).toEqual([
    LoadingIndicatorStatus.Active,
    LoadingIndicatorStatus.Inactive,
  ]);
  // An accepted PIN makes the app ready for requests, and a refused one leads to the error route.
  await act(() =>
    until(() =>
      isRefused
        ? root.authNavigationHelper.route?.kind === SHOW_AUTH_ERROR
        : root.appStateHelper.isReadyToMakeRequests,
    ),
  );
});
