import { autorun } from "mobx";
import { afterEach, expect, it, vi } from "vitest";
import { BusImpl, RouterImpl, setUnexpectedErrorReporter } from "../basics";
import {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_BACKGROUND,
  APP_WINDOW_BLUR,
  APP_WINDOW_FOCUS,
  type AppWindowEvents,
  AppWindowStateService,
  DeviceScreenStateImpl,
  FlashMessageImpl,
  LayoutHelperStateImpl,
  RPCTimeoutErrorVisibilityImpl,
  type WindowDimensions,
  WindowDimensionsStateService,
} from ".";

afterEach(() => setUnexpectedErrorReporter());

it("takes the app for active and focused until the system says otherwise", () => {
  const updates = new RouterImpl<AppWindowEvents>();
  const state = new AppWindowStateService({ appWindow: { updates } });
  const seen: unknown[] = [];
  autorun(() => seen.push([state.status, state.isFocused]));
  const dispose = state.subscribe();
  updates.send(APP_WINDOW_BLUR);
  updates.send(APP_WINDOW_BACKGROUND);
  updates.send(APP_WINDOW_ACTIVE);
  dispose();
  updates.send(APP_WINDOW_FOCUS);
  expect(seen).toEqual([
    [APP_WINDOW_ACTIVE, true],
    [APP_WINDOW_ACTIVE, false],
    [APP_WINDOW_BACKGROUND, false],
    [APP_WINDOW_ACTIVE, false],
  ]);
});

it("tells of a new layout and a new pixel ratio when the window changes", () => {
  const sized = (width: number): WindowDimensions => ({
    window: { width, height: 800 },
    screen: { width: 1400, height: 900 },
  });
  const updates = new BusImpl<[WindowDimensions]>();
  let ratio = 2;
  const windowDimensionsState = new WindowDimensionsStateService({
    windowDimensions: { latest: sized(959), updates },
  });
  const root = { windowDimensionsState, devicePixelRatio: { get: () => ratio } };
  const layout = new LayoutHelperStateImpl(root);
  const screen = new DeviceScreenStateImpl(root);
  const seen: unknown[] = [];
  autorun(() => seen.push([layout.isLarge, screen.pixelRatio]));
  windowDimensionsState.subscribe();

  updates.send(sized(900));
  updates.send(sized(960));
  ratio = 3;
  updates.send(sized(1000));
  expect(seen).toEqual([
    [false, 2],
    [true, 2],
    [true, 3],
  ]);
});

it("lists notices from the oldest on until they are removed", () => {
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
  store.showMessage({ title: "copied" });
  expect(titles.at(-1)).toEqual(["failed", "copied"]);
  expect(new Set([first, ...store.getMessages()].map((message) => message?.id)).size).toBe(3);
});

it("hides the prompt, then reloads everything once, whatever fails", async () => {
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
  expect(prompt.isVisible).toBe(true);
});
