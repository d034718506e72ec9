/*
 * Tests what `Launcher` shows over the app at the start, after a change of focus and after the
 * opening animation has already run. A plain text stands in for the app, and the tests look at the
 * elements around it.
 */
import { APP_WINDOW_BLUR, APP_WINDOW_FOCUS, LoadingIndicatorStatus } from "common";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { Text } from "react-native";
import { expect, it } from "vitest";
import { renderWithRoot } from "../../testing";
import { Launcher } from ".";

it("replaces the splash screen with the loading indicator if the app loses the focus", async () => {
  const { root } = await createTestRoot();
  root.loadingIndicator.setLoadingStatus(LoadingIndicatorStatus.Active);
  const { page, find } = renderWithRoot(
    root,
    <Launcher>
      <Text testID="app" />
    </Launcher>,
  );
  const isCovered = () => page.querySelector("mask") !== null;
  // The loading indicator counts as shown if the app has exactly one sibling.
  const isLoading = () => find("app").parentElement?.childElementCount === 2;
  // The splash screen hides the loading indicator at first, although the status is already active.
  expect([isCovered(), isLoading()]).toEqual([true, false]);
  act(() => root.appWindow.updates.send(APP_WINDOW_BLUR));
  expect([isCovered(), isLoading()]).toEqual([false, true]);
  act(() => root.appWindow.updates.send(APP_WINDOW_FOCUS));
  // The splash screen must not come back with the focus, so nothing covers the app once loading
  // ends.
  act(() => root.loadingIndicator.setLoadingStatus(LoadingIndicatorStatus.Inactive));
  expect([isCovered(), isLoading()]).toEqual([false, false]);
});

it("shows the app without the opening animation after a view has crashed", async () => {
  const { root } = await createTestRoot();
  // Finishes the animation before `Launcher` mounts, as if an earlier instance had already played
  // it.
  root.splashScreenBinding.onAnimationFinished();
  const { find } = renderWithRoot(
    root,
    <Launcher>
      <Text testID="app" />
    </Launcher>,
  );
  expect(getComputedStyle(find("app").parentElement as Element).opacity).toBe("1");
});
