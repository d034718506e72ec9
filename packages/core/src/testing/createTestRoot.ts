import { CommonErrorCode, type JsonRpcMethod, TwoFaProviderKind } from "api";
import {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_BACKGROUND,
  provideDeviceFeatures,
  toISODateString,
  unwrap,
} from "common";
import { createSandbox, type Sandbox, type SandboxControl, type SandboxOptions } from "sandbox";
import { onTestFinished } from "vitest";
import { ASK_NEW_PIN, ASK_OTP, CONGRATULATE } from "../auth";
import { CommonCoreService, type Root } from "../root";
import type { ExchangeQuote } from "../wallets";
import { TestDevice } from "./TestDevice";
import { TestRootService } from "./TestRootService";
import { TestServerConnection } from "./TestServerConnection";
import { testClock } from "./testClock";

/** The sandbox's controls, with two shortcuts for tests. */
export interface TestServer extends SandboxControl {
  /**
   * Makes the server reject the next call of this method, or the next request to this REST path. The default error code
   * is `InvalidParams`.
   */
  failNext(
    target: JsonRpcMethod | (string & {}),
    code?: number | string,
    data?: Record<string, unknown>,
  ): void;
  /** Makes the server ignore the next call of this method, or the next request to this REST path. */
  ignoreNext(target: JsonRpcMethod | (string & {})): void;
}

/**
 * The app without its screens, on a simulated phone and with a server of its own. It starts at noon on 15 January 2025.
 *
 * ```ts
 * const { root, server, signIn, until } = await createTestRoot();
 * await signIn("demo");
 * server.deposit({ wallet_id, amount: "0.5" });
 * await until(() => root.walletStore.getWalletById(wallet_id)?.total === "1.5");
 * ```
 *
 * Time only passes while the test waits for a function such as `tick` or `until`. Work that doesn't depend on timers
 * continues regardless. Everything stops when the test ends.
 */
export interface TestRoot {
  readonly root: Root & Pick<TestRootService, "biometricStore">;
  readonly server: TestServer;
  readonly device: TestDevice;
  readonly network: TestServerConnection;

  /**
   * Signs in with Google, the PIN 1234 and, if the server asks for it, a one-time code. Then waits until the app can
   * make requests. If the server doesn't know the name, it creates a new user with this PIN.
   */
  signIn(user?: string): Promise<void>;
  /** Lets a user with an authenticator receive one-time codes by Telegram, too. */
  addTelegram(user: string): Promise<void>;
  /** Requests a quote for an exchange. */
  requestQuote(
    terms: Pick<ExchangeQuote, "walletIdFrom" | "currencyFrom" | "currencyTo" | "valueFrom">,
  ): Promise<ExchangeQuote>;
  /** Connects the phone to the network again, and waits until the app can make requests. */
  connect(): Promise<void>;
  /** Opens a link while the app is running. */
  openLink(link: string): void;
  /** Switches to another app. */
  leave(): void;
  /** Switches back to the app. */
  returnToApp(): void;
  /** Resizes the window. At a width of 960 or more, the app uses the wide layout. */
  resize(width: number, height?: number): void;
  /** Closes the app and starts it again on the same phone. The old root can't be used afterwards. */
  restart(): Promise<TestRoot>;

  /** Lets time pass for the app and the server. */
  tick(ms: number): Promise<void>;
  /** Lets time pass, by default one second, so that a promise can settle. Returns the result of the promise. */
  finish<T>(work: Promise<T>, ms?: number): Promise<T>;
  /** Lets time pass until the condition is true. Fails after a minute, or as soon as no timer is left. */
  until(condition: () => boolean): Promise<void>;
}

interface TestRootOptions extends Pick<SandboxOptions, "numbers"> {
  /** How many milliseconds the phone's clock is ahead of the server's. */
  clockError?: number;
}

export async function createTestRoot({
  clockError = 0,
  ...options
}: TestRootOptions = {}): Promise<TestRoot> {
  testClock.start();
  const sandbox = createSandbox({
    ...options,
    clock: {
      now: () => Date.now() - clockError,
      setTimeout: (callback, ms) => setTimeout(callback, ms),
      clearTimeout: (timer) => clearTimeout(timer as NodeJS.Timeout),
    },
  });
  onTestFinished(async () => {
    await sandbox.close();
    testClock.stop();
  });
  return startApp(sandbox, new TestDevice(), clockError);
}

async function startApp(sandbox: Sandbox, device: TestDevice, clockError: number): Promise<TestRoot> {
  provideDeviceFeatures({
    storage: {
      get: async (key) => device.coreStorage.get(key),
      set: async (key, text) => void device.coreStorage.set(key, text),
    },
    clipboard: {
      read: async () => device.copiedTexts.at(-1) ?? "",
      write: async (text) => device.copiedTexts.push(text) > 0,
    },
  });
  const core = new CommonCoreService();
  const stopCore = core.subscribe();
  await testClock.untilLoaded(() => core.initialized);

  const network = new TestServerConnection(sandbox);
  const root = new TestRootService(core, device, network);
  const stopRoot = root.subscribe();
  const stop = () => {
    stopRoot();
    stopCore();
    network.disconnect();
  };
  onTestFinished(stop);

  const { tick, until } = testClock;
  const server = createServer(sandbox.control);
  const isOnScreen = (kind: symbol) => root.authNavigationHelper.route?.kind === kind;
  const isReady = () => root.appStateHelper.isReadyToMakeRequests;

  return {
    root,
    server,
    device,
    network,
    async signIn(user = "demo") {
      const { authClient } = root;
      await until(() => root.appStateHelper.isReadyToHideSplashScreen);
      await unwrap(authClient.preSignIn({ provider: "google", token: user }));
      if (isOnScreen(CONGRATULATE)) {
        await unwrap(authClient.touch());
      }
      await unwrap(
        isOnScreen(ASK_NEW_PIN) ? authClient.signInBySetPin("1234") : authClient.signInByPin("1234"),
      );
      if (isOnScreen(ASK_OTP)) {
        await unwrap(authClient.signInByOtp(server.code({ account: user })));
      }
      await until(isReady);
    },
    async addTelegram(user) {
      server.account({ account: user, patch: { telegram_uid: "1" } });
      await unwrap(
        root.tovrinWalletJsonRpcClient.call("accounts.totp.set", {
          ...server.code({ account: user }),
          utc_2fa: toISODateString(Date.now() - clockError),
          channel: TwoFaProviderKind.Telegram,
        }),
      );
      await root.twoFaSettingsState.refresh();
    },
    async requestQuote(terms) {
      const { token, from_amount, to_amount, rate } = await unwrap(
        root.tovrinWalletJsonRpcClient.call("wallets.transactions.exchange_token.create", {
          from_wallet_id: terms.walletIdFrom,
          from_currency: terms.currencyFrom,
          to_currency: terms.currencyTo,
          from_amount: terms.valueFrom,
        }),
      );
      return {
        ...terms,
        token,
        valueFrom: from_amount,
        valueTo: to_amount,
        exchangeRate: rate,
        date: root.time.now(),
        isTargetValueLastChanged: false,
      };
    },
    async connect() {
      network.connect();
      await until(isReady);
    },
    openLink: (link) => root.locationSource.updates.send(link),
    leave: () => root.appWindow.updates.send(APP_WINDOW_BACKGROUND),
    returnToApp: () => root.appWindow.updates.send(APP_WINDOW_ACTIVE),
    resize(width, height = 800) {
      const size = { width, height };
      root.windowDimensions.updates.send({ window: size, screen: size });
    },
    restart() {
      stop();
      return startApp(sandbox, device, clockError);
    },
    tick,
    finish: async (work, ms = 1000) => (await Promise.all([work, tick(ms)]))[0],
    until,
  };
}

function createServer(control: SandboxControl): TestServer {
  return {
    ...control,
    failNext: (target, code = CommonErrorCode.InvalidParams, data) =>
      control.fault({ target, kind: "error", error: { code, data } }),
    ignoreNext: (target) => control.fault({ target, kind: "silence" }),
  };
}
