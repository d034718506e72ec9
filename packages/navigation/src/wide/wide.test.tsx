import { RouteKind } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { drawApp } from "../testing/drawApp";
import { LargeNavigationRoot } from ".";

it.each([RouteKind.PROMPT_CLOSE_APP_ROUTE, RouteKind.PROMPT_TO_CHOOSE_IDENTITY_FILE_ROUTE])(
  "shows the page beneath what the wide layout has no place for: %s",
  async (kind) => {
    const { root, resize, signIn, tick } = await createTestRoot();
    resize(1280);
    await signIn("empty");
    root.navigationContainerState.setState([
      { route: { kind: RouteKind.LIST_WALLETS_ROUTE } },
      { route: { kind: RouteKind.FALL_BACK_ROUTE } },
      { route: { kind } },
    ]);
    drawApp(root, <LargeNavigationRoot />);
    await act(() => tick(1000));
    const { ref } = root.largeNavigationContainerBinding;
    expect(ref?.getCurrentRoute()?.name).toBe("FallBack");
    act(() => ref?.goBack());
    expect(ref?.getCurrentRoute()?.name).toBe("ListWallets");
  },
);
