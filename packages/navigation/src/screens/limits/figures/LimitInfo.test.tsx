/*
 * Renders `LimitInfo` with a limit that is due for removal and a second one waiting to replace it,
 * then presses both cancel buttons. The ids "1" and "2" show which limit each button hands to the
 * shared callback.
 */
import type { WalletLimit } from "api";
import { LimitRemovalAction, WalletLimitPeriod } from "core";
import { createTestRoot } from "core/testing";
import { expect, it, vi } from "vitest";
import { renderApp } from "../../../testing/renderApp";
import { LimitInfo } from ".";

const PERIOD = WalletLimitPeriod.Daily;
const LIMIT: WalletLimit = {
  id: "1",
  wallet_id: "W1",
  currency: "BTC",
  period: PERIOD,
  status: "active",
  limit: "2",
  accrued: "0",
  activated_at: "",
  deactivated_at: null,
  deleted_at: "soon",
};

it("lets the user cancel pending changes even if the server doesn't say when they take effect", async () => {
  const { root } = await createTestRoot();
  const onRemovalPress = vi.fn();
  const { page, press } = renderApp(
    root,
    <LimitInfo
      period={PERIOD}
      currency={{ code: "BTC", name: "Bitcoin" }}
      limit={LIMIT}
      newLimit={{ ...LIMIT, id: "2" }}
      actions={{ onCreatePress() {}, onChangePress() {}, onRemovalPress }}
    />,
  );
  // A label must be followed directly by its button, and the new amount directly by `Cancel
  // changes`, so a line with hours in either place would break the match.
  expect(page.textContent).toMatch(/Will be disabledDon't disable.*New daily limit2Cancel changes$/);
  press("Don't disable");
  press("Cancel changes");
  expect(onRemovalPress.mock.calls.map(([{ id }, action]) => [id, action])).toEqual([
    ["1", LimitRemovalAction.CancelDelete],
    ["2", LimitRemovalAction.DeleteWaitingForActivationLimit],
  ]);
});
