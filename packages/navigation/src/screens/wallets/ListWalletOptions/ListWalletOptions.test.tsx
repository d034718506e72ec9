/*
 * Checks the order of events in the filter sheet: the choice is reported at once, the closing only
 * later.
 */
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it, vi } from "vitest";
import { renderApp } from "../../../testing/renderApp";
import { ListWalletOptionsScreen } from "./ListWalletOptionsScreen";

it("closes the list of filters after the user has chosen one", async () => {
  const { root, tick } = await createTestRoot();
  const onChoose = vi.fn();
  const onClose = vi.fn();
  const { find } = renderApp(
    root,
    <ListWalletOptionsScreen selectedFilterOption="all" onFilterPress={onChoose} onClose={onClose} />,
  );
  // Gives the sheet time to open before the click.
  await act(() => tick(1000));
  act(() => find("with_funds_btn").click());
  expect(onChoose).toHaveBeenCalledExactlyOnceWith("positive_funds");
  // The sheet is still closing here, so onClose has to wait until the clock moves on.
  expect(onClose).not.toHaveBeenCalled();
  await act(() => tick(1000));
  expect(onClose).toHaveBeenCalledOnce();
});
