/*
 * Signs the user in before drawing the phone's stack, then returns handles that press, reset and
 * inspect it.
 */
import { createTestRoot } from "core/testing";
import { act } from "react";
import { TabBarProvider } from "ui";
import { SmallNavigationRoot } from "../phone";
import { drawApp } from "./drawApp";

/** The phone's screens, with a user who has just signed in. */
export async function openPhone(user = "empty") {
  const app = await createTestRoot();
  await app.signIn(user);
  const drawn = drawApp(
    app.root,
    <TabBarProvider>
      <SmallNavigationRoot />
    </TabBarProvider>,
  );
  const settle = () => act(() => app.tick(1500));
  await settle();
  // Read after drawing, because the container hands over its ref when it mounts.
  const { ref } = app.root.smallNavigationContainerBinding;
  return {
    ...app,
    ...drawn,
    settle,
    async click(testId: string) {
      act(() => drawn.find(testId).click());
      await settle();
    },
    // The last screen given ends up on top: two screens make index 1. Unlike `click`, this doesn't
    // settle, so a test that needs that awaits `settle` itself.
    reset(...screens: (string | { name: string; params?: object })[]) {
      const routes = screens.map((screen) => (typeof screen === "string" ? { name: screen } : screen));
      act(() => ref?.resetRoot({ index: routes.length - 1, routes }));
    },
    getStack: () => ref?.getRootState()?.routes.map(({ name }) => name),
  };
}
