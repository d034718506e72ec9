/*
 * Renders the layout in a test root and compares the computed background of the outermost element
 * before and after the window is widened to 1000.
 */
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { renderWithRoot, SimulatedSafeArea } from "../../testing";
import { CenteredCardLayout } from ".";

it("has an orange background behind the card on phones, but not in a wide window", async () => {
  const { root, resize } = await createTestRoot();
  const { page } = renderWithRoot(
    root,
    <SimulatedSafeArea>
      <CenteredCardLayout appVersion="1" />
    </SimulatedSafeArea>,
  );
  // Looks up the element again at each call, so the check after the resize can't read an outdated
  // node.
  const getBackground = () =>
    page.firstElementChild && getComputedStyle(page.firstElementChild).backgroundColor;
  expect(getBackground()).toBe("rgb(247, 147, 26)");
  act(() => resize(1000));
  expect(getBackground()).toBe("rgba(0, 0, 0, 0)");
});
