import type { CommonNavigationState } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { TabBarProvider } from "ui";
import { LargeNavigationRoot } from "../wide";
import { renderAndSettle } from "./renderAndSettle";

/**
 * Renders the wide layout for a user who has just signed in. With `start`, the layout opens in that navigation state,
 * as if the user had just resized the window.
 */
export async function renderWideLayout(user = "empty", start?: CommonNavigationState) {
  const app = await createTestRoot();
  app.resize(1280);
  await app.signIn(user);
  app.root.navigationContainerState.setState(start);
  const pages = await renderAndSettle(
    app,
    <TabBarProvider>
      <LargeNavigationRoot />
    </TabBarProvider>,
  );
  const { ref } = app.root.largeNavigationContainerBinding;
  return {
    ...pages,
    navigate: (name: string, params?: object) => act(() => ref?.navigate(name, params)),
    getScreen: () => ref?.getCurrentRoute()?.name,
  };
}
