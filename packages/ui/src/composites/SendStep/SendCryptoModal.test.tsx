/*
 * Renders a step with the props of each row on top of common defaults, compares the whole text of
 * the page, then clicks the button and counts the calls of `onSubmit`. Because the text is
 * compared exactly, a counter or an error that shouldn't be there also fails the row.
 */
import { createTestRoot } from "core/testing";
import type { ComponentProps } from "react";
import { expect, it, vi } from "vitest";
import { renderWithRoot, SimulatedSafeArea } from "../../testing";
import { SendCryptoModal } from ".";

it.each<[props: Partial<ComponentProps<typeof SendCryptoModal>>, text: string, canGoOn: boolean]>([
  [{}, "Step 2/4Next", true],
  [{ isEditable: true, navigateButtonText: "Save" }, "Save", true],
  [{ stepTotal: undefined, error: "" }, "Next", true],
  [{ error: "Too much" }, "Too muchStep 2/4Next", false],
  [{ disabled: true, getHasNoCommission: () => false }, "Step 2/4Next", false],
])(
  "shows the counter and the error of a step, and disables its button if the step isn't valid: %j",
  async (props, text, canGoOn) => {
    const { root, resize } = await createTestRoot();
    // A phone width, because the wide layout has no counter.
    resize(390);
    const onSubmit = vi.fn();
    const { page, find } = renderWithRoot(
      root,
      <SimulatedSafeArea>
        <SendCryptoModal isEditable={false} stepCurrent={2} stepTotal={4} onSubmit={onSubmit} {...props}>
          {null}
        </SendCryptoModal>
      </SimulatedSafeArea>,
    );
    expect(page.textContent).toBe(text);
    find("commission-submit-btn").click();
    expect(onSubmit).toHaveBeenCalledTimes(canGoOn ? 1 : 0);
  },
);
