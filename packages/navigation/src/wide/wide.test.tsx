/*
 * Checks how the wide layout restores a saved stack of routes whose last entry has no screen
 * there.
 */
import { RouteKind } from "core";
import { act } from "react";
import { expect, it } from "vitest";
import { renderWideLayout } from "../testing/renderWideLayout";

it.each([RouteKind.PROMPT_SIGN_OUT_ROUTE, RouteKind.PROMPT_TO_CHOOSE_IDENTITY_FILE_ROUTE])(
  "shows the previous page instead of a screen that the wide layout doesn't have: %s",
  async (kind) => {
    const { root, getScreen } = await renderWideLayout("empty", [
      { route: { kind: RouteKind.LIST_WALLETS_ROUTE } },
      { route: { kind: RouteKind.FALL_BACK_ROUTE } },
      { route: { kind } },
    ]);
    // Only the last of the three routes is dropped. Going back from the fallback page still
    // reaches the wallets, so the rest of the stack has kept its order.
    expect(getScreen()).toBe("FallBack");
    act(() => root.largeNavigationContainerBinding.ref?.goBack());
    expect(getScreen()).toBe("ListWallets");
  },
);
