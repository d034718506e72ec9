/*
 * Checks the horizontal place of the bubble for three window widths, by reading the computed
 * `left` of the first child of the dialog.
 */
import { createTestRoot } from "core/testing";
import { Text } from "react-native";
import { expect, it } from "vitest";
import { renderWithRoot, SimulatedSafeArea } from "../../testing";
import { TooltipModal } from ".";

// At 480, the bubble is 370 wide, so it can start at 480 - 370 - 15 = 95 at most, although its
// arrow would allow 438 - 370 + 30 = 98.
it.each([
  ["in the middle of the screen on a phone", 390, 20, "19.5px"],
  ["at the right edge of the window if the icon is at that edge", 480, 438, "95px"],
  ["next to the icon in a wide window", 1280, 426, "406px"],
])("positions its bubble %s", async (_place, width, x, left) => {
  const { root, resize } = await createTestRoot();
  resize(width);
  const { page } = renderWithRoot(
    root,
    <SimulatedSafeArea>
      <TooltipModal visible position={{ x, y: 40 }} onClose={() => {}}>
        <Text>What it costs</Text>
      </TooltipModal>
    </SimulatedSafeArea>,
  );
  const bubble = page.querySelector("[role=dialog]")?.firstElementChild;
  expect(bubble && getComputedStyle(bubble).left).toBe(left);
});
