import { autorun } from "mobx";
import { afterEach, expect, it, vi } from "vitest";
import { delayResolve, setUnexpectedErrorReporter } from "../basics";
import { FlashMessageImpl, RPCTimeoutErrorVisibilityImpl } from ".";

afterEach(() => {
  setUnexpectedErrorReporter();
});

it("lists toasts from oldest to newest until they are removed", () => {
  const store = new FlashMessageImpl();
  const { removeMessage } = store;
  const titles: string[][] = [];
  autorun(() => titles.push(store.getMessages().map(({ title }) => title)));
  store.showMessage({ title: "copied" });
  store.showMessage({ title: "failed", variant: "danger", timeout: 100_000 });
  const [first, second] = store.getMessages();
  expect(first).toMatchObject({ variant: "primary", timeout: 5000 });
  expect(second).toMatchObject({ variant: "danger", timeout: 100_000 });

  removeMessage(first?.id ?? 0);
  removeMessage(first?.id ?? 0);
  store.showMessage({ title: "copied", variant: "success" });
  expect(store.getMessages().at(-1)).toMatchObject({ timeout: 2500 });
  expect(titles.at(-1)).toEqual(["failed", "copied"]);
  expect(new Set([first, ...store.getMessages()].map((message) => message?.id)).size).toBe(3);
});

it("lets the user repeat all loads that have timed out, even if one of them fails again", async () => {
  const reported: unknown[] = [];
  setUnexpectedErrorReporter((error) => reported.push(error));
  const prompt = new RPCTimeoutErrorVisibilityImpl();
  const calls: string[] = [];
  const reloadWallets = () => {
    calls.push(`wallets ${prompt.isVisible}`);
    prompt.registerAction(reloadWallets);
    throw new Error("no wallets");
  };
  const reloadRates = async () => {
    calls.push("rates");
    throw new Error("no rates");
  };
  prompt.registerAction(reloadWallets);
  prompt.registerAction(reloadRates);
  prompt.registerAction(reloadWallets);
  expect(prompt.isVisible).toBe(true);

  prompt.callRegisteredAction();
  await vi.waitFor(() => expect(reported).toEqual([new Error("no wallets"), new Error("no rates")]));
  expect(calls).toEqual(["wallets false", "rates"]);
});

it.each([
  ["offers to try again each time a load times out", false, true],
  ["doesn't offer to try again if the server also rejects the repeated load", true, false],
])("%s", async (_case, isRefused, isOfferedAgain) => {
  const prompt = new RPCTimeoutErrorVisibilityImpl();
  const reload = vi.fn(async () => {
    await delayResolve(0);
    prompt.registerAction(reload, isRefused);
  });
  prompt.registerAction(reload, isRefused);
  prompt.callRegisteredAction();
  await vi.waitFor(() => expect(reload).toHaveResolved());
  expect(prompt.isVisible).toBe(isOfferedAgain);
  // The user opens the screen again.
  await delayResolve(0);
  prompt.registerAction(reload, isRefused);
  expect(prompt.isVisible).toBe(true);
});
