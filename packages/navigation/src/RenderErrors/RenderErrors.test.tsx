/*
 * Checks the path from a throwing view to a usable app again. The view throws inside the boundary,
 * the error page and the analytics event are compared with the thrown value, and then the retry
 * button has to bring the view back on another route.
 */
import { RouteKind } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it, vi } from "vitest";
import { renderApp } from "../testing/renderApp";
import { RenderErrorsBoundary } from ".";

// A thrown string has no stack, so its row expects the fallback text.
it.each([
  ["an error", new Error("Broken"), "Broken", expect.stringContaining("Error: Broken")],
  ["a string", "Broken text", "Broken text", "No stack trace available"],
])(
  "shows an error page if a view throws %s, and lets the user return to the wallet list",
  async (_, thrown, text, stack) => {
    // Silence the console, because React logs every error that it catches.
    vi.spyOn(console, "error").mockImplementation(() => {});
    const { root, tick } = await createTestRoot();
    const addEvent = vi.spyOn(root.analyticsNotificationService, "addEvent");
    root.navigationContainerState.setState([{ route: { kind: RouteKind.SHOW_PROFILE_ROUTE } }]);
    let isBroken = true;
    // Prints the route kinds once it stops throwing, so the last assertion covers both the
    // recovery and the navigation reset.
    function View() {
      if (isBroken) {
        throw thrown;
      }
      return <p>{root.navigationContainerState.latestState?.map(({ route }) => route.kind)}</p>;
    }
    const { page, press } = renderApp(
      root,
      <RenderErrorsBoundary>
        <View />
      </RenderErrorsBoundary>,
    );
    await act(() => tick(0));
    expect(page.textContent).toContain(`A critical error interrupted rendering (REND01).\n${text}`);
    expect(addEvent).toHaveBeenLastCalledWith({
      name: "frontend_error",
      meta: { domain: "unexpected_error", stack, url: "profile" },
    });
    // Must come before the press, or the view would throw again on retry.
    isBroken = false;
    press("Try again");
    expect(page.textContent).toBe(RouteKind.LIST_WALLETS_ROUTE);
  },
);
