/*
 * Runs the wide layout against a test server and checks how the wallet column behaves while the
 * user navigates, hides wallets and filters them. Each test acts through the page or the server,
 * then calls `settle` before it checks results that arrive later.
 */
import { act } from "react";
import { expect, it } from "vitest";
import { renderWideLayout } from "../../../testing/renderWideLayout";

it("keeps the wallets visible and up to date when the user opens another page or a dialog", async () => {
  const { server, find, navigate, settle } = await renderWideLayout("demo");
  const row = find("coin-wallet-ETH");
  navigate("PromptNewWallet");
  await settle();
  // `toBe` compares the element itself, so this fails if the column is mounted anew for the other
  // page, even if it looks the same.
  expect(find("coin-wallet-ETH")).toBe(row);
  navigate("PromptCloseApp");
  const wallet = server.wallets({ account: "demo" }).find(({ currency }) => currency === "ETH");
  // The deposit arrives while the dialog is open, which shows that the column still updates behind
  // it.
  server.deposit({ wallet_id: wallet?.id ?? "", amount: "0.5" });
  await settle();
  expect(find("last_trans_info").textContent).toContain("+0.5 ETH");
});

it("returns to the start page when the user hides a wallet", async () => {
  const { page, getScreen, navigate, press, pressBack, settle } = await renderWideLayout("newcomer");
  // Close the tour.
  press("Close");
  navigate("PromptNewWallet");
  press("Hide Bitcoin wallet");
  // The page closes without waiting for the server's answer.
  expect(getScreen()).toBe("ListWallets");
  // Going back leads to the prompt for closing the app, so hiding the wallet has left no page to
  // return to.
  pressBack();
  expect(getScreen()).toBe("PromptCloseApp");
  await settle();
  press("Hide Ethereum wallet");
  await settle();
  expect(page.querySelectorAll("[data-testid^=coin-wallet]")).toHaveLength(1);
  press("Hide Tether wallet");
  await settle();
  // After the last wallet is hidden, the list and its header disappear, but the card with the
  // total stays.
  expect(page.textContent).not.toContain("All coins");
  expect(page.textContent).toContain("Total Balance");
});

it("shows only the wallets with funds as soon as the user selects that filter", async () => {
  const { page, press, settle } = await renderWideLayout("demo");
  expect(page.textContent).toContain("Toncoin");
  press("All coins\u00A0\u00A06");
  await settle();
  act(() => document.querySelector<HTMLElement>("[data-testid=with_funds_btn]")?.click());
  await settle();
  expect(page.textContent).not.toContain("Toncoin");
  // Choosing a filter also closes the list of filters.
  expect(document.querySelector("[data-testid=with_funds_btn]")).toBeNull();
});

it("closes only the list of filters with the back button, not the page behind it", async () => {
  const { getScreen, navigate, press, pressBack, settle } = await renderWideLayout("demo");
  navigate("PromptNewWallet");
  press("All coins\u00A0\u00A06");
  await settle();
  // The dialog must be open at this point, or the back button would act on the page instead.
  expect(document.querySelector("[role=dialog]")?.ariaLabel).toBe("Show");
  pressBack();
  expect(document.querySelector("[role=dialog]")).toBeNull();
  expect(getScreen()).toBe("PromptNewWallet");
});
