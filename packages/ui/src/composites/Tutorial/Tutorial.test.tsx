/*
 * Runs the tour in a real navigator with a single screen, from the stored `tutorialVisited` value
 * to the card and the target on the page. The first test walks through the tour in order, and its
 * later stages start from the state that the earlier ones left behind. The second asks
 * `TutorialState` directly, without rendering.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { Text } from "react-native";
import { expect, it, vi } from "vitest";
import { renderWithRoot } from "../../testing";
import { TutorialProvider, TutorialView, useSetTutorialStep, useStepTutorial } from ".";
import { TutorialState } from "./TutorialState";

const { Navigator, Screen } = createStackNavigator();

it("shows a step of the tour next to the button that it explains, until the user closes the tour", async () => {
  const { root, device, resize, signIn, tick } = await createTestRoot();
  const buy = vi.fn();
  // `useStepTutorial` can only be called while rendering, so the screen hands its `restart` out
  // here.
  let restart = async () => {};
  function Wallets() {
    restart = useStepTutorial().restart;
    useSetTutorialStep("buy-tutorial-step-1");
    return (
      <TutorialView name="buy-tutorial-step-1" onPress={buy}>
        <Text>Buy</Text>
      </TutorialView>
    );
  }
  const { page, find } = renderWithRoot(
    root,
    <TutorialProvider>
      <NavigationContainer>
        <Navigator>
          <Screen name="ListWallets" component={Wallets} />
        </Navigator>
      </NavigationContainer>
    </TutorialProvider>,
  );
  // Long enough for the overlay, which renders nothing until its target has had 200 ms to settle.
  const settle = () => act(() => tick(1000));
  const isShown = () => page.textContent?.includes("Tap here to buy your first coins");
  // An unvisited tour isn't enough. It stays hidden until a user signs in.
  await act(() => root.jsonKeyValueStore.set("tutorialVisited", false));
  await settle();
  expect(isShown()).toBe(false);

  await act(() => signIn("demo"));
  await settle();
  expect(isShown()).toBe(true);
  const getTarget = () => find("buy-tutorial-step-1-target");
  // Simulate content that has loaded above the target and moved it down.
  vi.spyOn(HTMLElement.prototype, "offsetTop", "get").mockReturnValue(300);
  act(() => resize(400));
  await settle();
  // This style object is live, so `place` also shows the values after the next resize.
  const { style: place } = find("buy-tutorial-step-1-view");
  expect([getTarget().style.top, place.top]).toEqual(["290px", "330px"]);
  // This window isn't tall enough for the card to fit below the target.
  act(() => resize(400, 400));
  // `placeBelowOrAbove` now returns only `bottom`, so the `top` of the earlier layout must be
  // gone.
  expect([place.top, place.bottom]).toEqual(["", "110px"]);
  act(() => getTarget().click());
  expect(buy).toHaveBeenCalledOnce();
  act(() => find("step-1-btn-close").click());
  await settle();
  expect([isShown(), device.preferences.texts.get("tutorialVisited")]).toEqual([false, "true"]);

  // Shows the tour again although it is stored as visited.
  await act(() => restart());
  await settle();
  expect(isShown()).toBe(true);
  await act(() => root.authClient.signOut({ reason: "test" }));
  await settle();
  expect(isShown()).toBe(false);
});

it("doesn't show the tour on top of a sign-in screen", async () => {
  const { root } = await createTestRoot();
  await root.jsonKeyValueStore.set("tutorialVisited", false);
  const tutorial = new TutorialState(root);
  await tutorial.readVisited();
  expect(tutorial.isVisible).toBe(false);
});
