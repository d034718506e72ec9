/*
 * Tests how the user leaves pages in the wide layout: with the hardware back button, through the
 * question about closing the app, and from the fallback page. `openWide` renders the whole
 * navigation root for a signed-in user and returns helpers that read and change the current
 * screen.
 */
import { createTestRoot } from "core/testing";
import { act } from "react";
import { BackHandler } from "react-native";
import { expect, it, vi } from "vitest";
import { drawApp } from "../testing/drawApp";
import { LargeNavigationRoot } from ".";

async function openWide() {
  const app = await createTestRoot();
  app.resize(1280);
  await app.signIn("empty");
  const drawn = drawApp(app.root, <LargeNavigationRoot />);
  const settle = () => act(() => app.tick(1000));
  await settle();
  // Read after settling, because the container has to be rendered before it can provide its ref.
  const { ref } = app.root.largeNavigationContainerBinding;
  return {
    ...drawn,
    settle,
    navigate: (name: string) => act(() => ref?.navigate(name)),
    getScreen: () => ref?.getCurrentRoute()?.name,
  };
}

it("goes back through the pages, and from the first one out of the app if the user says so", async () => {
  // Replaces the real exit, so that the test can count the calls and carry on after one.
  const exit = vi.spyOn(BackHandler, "exitApp").mockImplementation(() => {});
  const { getScreen, navigate, press, pressBack, settle } = await openWide();
  navigate("PromptNewWallet");
  pressBack();
  expect(getScreen()).toBe("ListWallets");
  // Both answers must lead back to the first page without an exit, and the question must appear
  // again the next time.
  for (const answer of ["No", "Close"]) {
    pressBack();
    expect(getScreen()).toBe("PromptCloseApp");
    press(answer);
    await settle();
    expect([getScreen(), exit.mock.calls.length]).toEqual(["ListWallets", 0]);
  }
  pressBack();
  press("Yes");
  expect([getScreen(), exit.mock.calls.length]).toEqual(["ListWallets", 1]);
});

it("leads from a place that does not exist to the first page", async () => {
  const { getScreen, navigate, press } = await openWide();
  navigate("FallBack");
  press("Go back");
  expect(getScreen()).toBe("ListWallets");
});
