/*
 * Renders the whole wide layout and checks where the back button leads from pages, from steps
 * within a settings card and from a prompt. The tests navigate and press as a user would, then
 * compare the current screen or the visible texts. `settle` is awaited where the next step depends
 * on updates that are still pending.
 */
import { RouteKind } from "core";
import { BackHandler } from "react-native";
import { expect, it, vi } from "vitest";
import { renderWideLayout } from "../testing/renderWideLayout";

it("returns to the wallet list with the back button, then asks whether to close the app", async () => {
  // Replaces the real exit, so that the test can count the calls.
  const exit = vi.spyOn(BackHandler, "exitApp").mockImplementation(() => {});
  const { getScreen, navigate, press, pressBack, settle } = await renderWideLayout();
  navigate("PromptNewWallet");
  pressBack();
  expect(getScreen()).toBe("ListWallets");
  // Both ways to decline must close the prompt without exiting. The second round also shows that
  // the prompt can open again after it was declined.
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

it("goes back through a settings card step by step, and then returns to the wallet list", async () => {
  const { sees, getScreen, navigate, press, pressBack, settle } = await renderWideLayout();
  navigate("ListSecuritySettings");
  await settle();
  press("Blocked IPs");
  await settle();
  press("Add");
  await settle();
  expect(sees("New Blocked IP")).toBe(true);
  // Three presses undo three steps: the form for a new IP, the list of blocked IPs, and the
  // security settings themselves.
  pressBack();
  expect([sees("New Blocked IP"), sees("Blocked IPs")]).toEqual([false, true]);
  pressBack();
  pressBack();
  expect(getScreen()).toBe("ListWallets");
});

it("restores what the user typed into the form for sending money when they return to it", async () => {
  const { find, getScreen, navigate, pressBack, settle, type } = await renderWideLayout("demo");
  const network = { addressNetwork: "bitcoin:main", addressCurrency: "BTC" };
  navigate("PromptOutputAddress", { walletId: "demo-1", currency: "BTC", ...network });
  await settle();
  type("amount-input", "0.01");
  // Leaves the form without submitting it. Going back must then lead to the form again, with the
  // typed amount still in its field.
  navigate("ListWallets");
  await settle();
  pressBack();
  await settle();
  expect([getScreen(), (find("amount-input") as HTMLInputElement).value]).toEqual([
    "PromptOutputAddress",
    "0.01",
  ]);
});

it("goes back from a settings screen that was already open when the layout became wide", async () => {
  // The layout starts with two routes already open. The later one is on top, so a single press
  // must reveal the security settings rather than the wallets.
  const { sees, getScreen, pressBack } = await renderWideLayout("empty", [
    { route: { kind: RouteKind.LIST_SECURITY_SETTINGS_ROUTE } },
    { route: { kind: RouteKind.LIST_BLOCKED_IPS_ROUTE } },
  ]);
  expect(sees("You have no Blocked IPs.")).toBe(true);
  pressBack();
  expect([getScreen(), sees("You have no Blocked IPs.")]).toEqual(["ListSecuritySettings", false]);
});

it('returns to the wallets from the "not found" page', async () => {
  const { getScreen, navigate, press } = await renderWideLayout();
  // Here the way back is the page's own button, not the system's.
  navigate("FallBack");
  press("Go back");
  expect(getScreen()).toBe("ListWallets");
});
