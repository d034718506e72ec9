/*
 * Renders the header of the wallet list on its own and checks the title, whether it can be
 * pressed, and when the filter options appear. The header gets fixed props, so the tests play the
 * part of the parent that owns the opened state.
 */
import type { WalletsFilterOption } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it, vi } from "vitest";
import { renderApp } from "../../../testing/renderApp";
import { WalletListHeader } from ".";

const buttons = { onAddCurrencyPress: () => {}, onBuyCrypto: () => {} };

/**
 * Searches the whole document, so that it finds the options wherever the overlay mounts them.
 */
const findOption = (testID: string) => document.querySelector<HTMLElement>(`[data-testid=${testID}]`);

// In the last case a filter is selected but can't be changed, so the title falls back to "All
// coins".
it.each<[option: WalletsFilterOption, canChoose: boolean, title: string]>([
  ["all", true, "All coins"],
  ["positive_funds", true, "With funds"],
  ["unset", true, "Your coins"],
  ["positive_funds", false, "All coins"],
])("shows the right title for the filter %s (filters available: %s)", async (option, canChoose, title) => {
  const { root } = await createTestRoot();
  const { page } = renderApp(
    root,
    <WalletListHeader
      {...buttons}
      getWalletCount={() => 3}
      selectedFilterOption={option}
      onFilterPress={canChoose ? () => {} : undefined}
    />,
  );
  // The title and the count are separated by two non-breaking spaces, which must match exactly.
  const written = `${title}\u00A0\u00A03`;
  expect(page.textContent).toContain(written);
  const pressed = [...page.querySelectorAll("[role^=button], button")].map(({ textContent }) => textContent);
  expect(pressed.includes(written)).toBe(canChoose);
});

it("shows the list of filters below the title only in wide windows", async () => {
  const { root, resize, tick } = await createTestRoot();
  const onChoose = vi.fn();
  const onClose = vi.fn();
  const header = (isOpened: boolean) => (
    <WalletListHeader
      {...buttons}
      getWalletCount={() => 3}
      selectedFilterOption="all"
      onFilterPress={onClose}
      isFilterOpened={isOpened}
      handleFilterOptionPress={onChoose}
    />
  );
  const { rerender } = renderApp(root, header(true));
  // Waiting first makes sure that the options are absent because of the narrow window, and not
  // because the popup needs more time to open.
  await act(() => tick(100));
  expect(findOption("all_coins_btn")).toBeNull();
  act(() => resize(1200));
  expect(findOption("all_coins_btn")?.ariaChecked).toBe("true");
  act(() => findOption("all_coins_btn")?.click());
  act(() => findOption("with_funds_btn")?.click());
  // The press on "all" isn't reported, because that option is already checked.
  expect(onChoose.mock.calls).toEqual([["positive_funds"]]);
  rerender(header(false));
  expect(findOption("all_coins_btn")).toBeNull();
});
