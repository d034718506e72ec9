import type { CommonNavigationState } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { LargeNavigationRoot } from "../wide";
import { drawApp } from "./drawApp";

/** The pages of a wide window, with a user who has just signed in. They begin where the phone's screens would have been. */
export async function openWide(user = "empty", start?: CommonNavigationState) {
  const app = await createTestRoot();
  app.resize(1280);
  await app.signIn(user);
  app.root.navigationContainerState.setState(start);
  const drawn = drawApp(app.root, <LargeNavigationRoot />);
  const settle = () => act(() => app.tick(1500));
  await settle();
  const { ref } = app.root.largeNavigationContainerBinding;
  return {
    ...app,
    ...drawn,
    settle,
    async click(testId: string) {
      act(() => drawn.find(testId).click());
      await settle();
    },
    navigate: (name: string, params?: object) => act(() => ref?.navigate(name, params)),
    getScreen: () => ref?.getCurrentRoute()?.name,
  };
}
