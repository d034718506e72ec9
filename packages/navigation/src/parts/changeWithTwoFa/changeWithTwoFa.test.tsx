/*
 * Runs `useChangeWithTwoFa` and `useTwoFaConfirmedChange` in a real navigator against the server
 * of `createTestRoot`, and checks what the user would see and which calls reached the server.
 * `openCodeScreen` prepares a signed-in account with biometrics, and its `open`, `confirm` and
 * `report` drive the code screen. The `changes` table sends protected methods through both kinds
 * of proof. The later cases delay, drop or cut off answers to check what happens while a change is
 * in flight. Logs are emptied whenever they are read, so each expectation covers only what
 * happened since the previous one.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { IpType, type JsonRpcMethod, type TwoFaProof } from "api";
import { compact, type Either, type JsonRpcCaller, unwrap } from "common";
import { useRoot } from "core";
import { createTestRoot } from "core/testing";
import { observer } from "mobx-react-lite";
import { act, type ComponentType } from "react";
import { expect, it, vi } from "vitest";
import { renderApp } from "../../testing/renderApp";
import { useChangeWithTwoFa, useTwoFaConfirmedChange } from ".";

const METHOD = "accounts.ip_settings.clear";
const CHANGE = { type: IpType.Allowed };
const USER = "demo2fa";
const WALLET = "demo2fa-1";
const WRONG_CODE = "Invalid 2FA code";
/**
 * Matches a part of the text only, so the rest of the message can be reworded without breaking
 * these tests.
 */
const NO_ANSWER = expect.stringContaining("may have been made");

const { Navigator, Screen } = createStackNavigator();

/** A stack that only contains this screen. */
function Stack({ screen }: { screen: ComponentType }) {
  // The hooks read the screen's focus from the navigation, so they can't be rendered outside a
  // navigator.
  return (
    <NavigationContainer>
      <Navigator>
        <Screen name="Change" component={screen} />
      </Navigator>
    </NavigationContainer>
  );
}

// For "demo" the check says no code is needed, so `send` runs and `onDone` logs "done". For the
// other user `onCodeNeeded` logs the type of the change, and nothing is sent.
it.each([
  ["makes a change at once if two-factor authentication is off", "demo", "done"],
  ["asks for a code before a change if two-factor authentication is on", USER, "code for white"],
])("%s", async (_, user, outcome) => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn(user);
  const log: string[] = [];
  // Assigned on each render, so `press` uses what the hook returned last.
  let form: { submit(params: typeof CHANGE): Promise<void>; getError(): string | undefined } | undefined;
  const Form = observer(function Form() {
    const { tovrinWalletJsonRpcClient, twoFaHelper } = useRoot();
    form = useChangeWithTwoFa({
      isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForIpSettings(),
      send: (params: typeof CHANGE) => tovrinWalletJsonRpcClient.call(METHOD, params),
      onCodeNeeded: ({ type }) => log.push(`code for ${type}`),
      onDone: () => log.push("done"),
    });
    return null;
  });
  const { rerender } = renderApp(root, <Stack screen={Form} />);
  // Submits `times` times without waiting in between, then moves the clock on by `patience`
  // milliseconds. The result is the log since the last call, followed by the error text if there
  // is one.
  const press = async (times: number, patience = 0) => {
    await act(async () => {
      for (let press = 0; press < times; press += 1) {
        void form?.submit(CHANGE);
      }
      await tick(patience);
    });
    return [...log.splice(0), ...compact([form?.getError()])];
  };
  // Two submits give one outcome, because the second finds `isSending` already true and returns.
  expect(await press(2)).toEqual([outcome]);
  server.ignoreNext(METHOD);
  // Only the user without two-factor authentication gets as far as the ignored method, so only
  // they see the text about a lost answer. The other user is sent to the code screen as before.
  expect(await press(1, 60_000)).toEqual(outcome === "done" ? [NO_ANSWER] : [outcome]);
  server.ignoreNext("accounts.totp.settings.get");
  // Here the preliminary check got no answer. The hook marks that error as "not sent", so the user
  // sees the plain timeout and isn't told that a change may have been made.
  expect(await press(1, 60_000)).toEqual(["The request timed out. Try later."]);
  server.ignoreNext("accounts.totp.settings.get");
  await press(1);
  // Unmounting cancels the attempt while the check is still waiting. The attempt then ends as a
  // cancellation, which must not produce a message even after the timeout.
  rerender(null);
  await act(() => tick(60_000));
  expect(root.flashMessage.getMessages()).toEqual([]);
});

/**
 * `object` is allowed so that a change can also be sent with `{}`, without any proof.
 */
type Send = (client: JsonRpcCaller, proof: TwoFaProof | object) => Promise<Either<unknown>>;

const clearList: Send = (client, proof) => client.call(METHOD, { ...CHANGE, ...proof });

async function openCodeScreen({
  method = METHOD,
  send = clearList,
}: {
  method?: JsonRpcMethod;
  send?: Send;
} = {}) {
  const app = await createTestRoot();
  const { root, server, tick } = app;
  await app.signIn(USER);
  const getCode = () => server.code({ account: USER }).code;
  await root.biometricSettingsManager.addTwoFaBiometrics(getCode());
  // The screen opens the fingerprint prompt by itself when it appears. Cancelling by default keeps
  // that prompt from making the change before the test has pressed anything.
  app.device.biometrics.answer = "cancel";

  let confirmation: ReturnType<typeof useTwoFaConfirmedChange> | undefined;
  const log: string[] = [];
  const CodeScreen = observer(function CodeScreen() {
    const { tovrinWalletJsonRpcClient } = useRoot();
    confirmation = useTwoFaConfirmedChange({
      method,
      send: (proof) => send(tovrinWalletJsonRpcClient, proof),
      onDone: () => log.push("done"),
      // There is no other screen to return to.
      leave() {},
    });
    return null;
  });
  // Reading empties the log but leaves the error text, which stays until the next attempt or a
  // reset.
  const report = () => [...log.splice(0), ...compact([confirmation?.getError()])];
  return {
    ...app,
    getCode,
    report,
    getSentCodes: () => server.calls("accounts.totp.channels.send_code").length,
    // Returns after the work that starts on opening has had a chance to run, including the
    // automatic prompt. `leave` unmounts the whole stack, which closes the screen's state.
    async open() {
      const { rerender } = renderApp(root, <Stack screen={CodeScreen} />);
      await act(() => tick(0));
      return { leave: () => rerender(null) };
    },
    // `press` receives the props from the latest render. Its result is ignored, so it can start
    // several actions without waiting for them.
    async confirm(press: (screen: NonNullable<typeof confirmation>) => unknown, patience = 0) {
      await act(async () => {
        if (confirmation) {
          press(confirmation);
        }
        await tick(patience);
      });
      return report();
    },
  };
}

/**
 * Blocked entries are listed under `black_ips`, which is where `getEntryId` looks for this one.
 */
const entry = { ip: "::1", name: "Home", type: IpType.Blocked };

const getEntryId = async (client: JsonRpcCaller) =>
  (await unwrap(client.call("accounts.ip_settings.get", {}))).black_ips[0]?.id ?? "";

const getLimitId = async (client: JsonRpcCaller) =>
  (await unwrap(client.call("wallets.limits", { wallets_ids: [WALLET] }))).limits[0]?.id ?? "";

/** All methods that accept either a one-time code or a fingerprint as the second factor. */
const changes: [method: JsonRpcMethod, send: Send, outcome?: string][] = [
  [
    "accounts.ip_settings.add",
    (client, proof) => client.call("accounts.ip_settings.add", { ...entry, ip: "::2", ...proof }),
  ],
  [
    "accounts.ip_settings.update",
    async (client, proof) =>
      client.call("accounts.ip_settings.update", { ...entry, id: await getEntryId(client), ...proof }),
  ],
  [
    "accounts.ip_settings.delete",
    async (client, proof) =>
      client.call("accounts.ip_settings.delete", { id: await getEntryId(client), ...proof }),
  ],
  ["accounts.ip_settings.clear", clearList],
  [
    "wallets.limits.create",
    (client, proof) =>
      client.call("wallets.limits.create", {
        wallet_id: WALLET,
        limit: "0.5",
        limit_period: "daily",
        ...proof,
      }),
  ],
  [
    "wallets.limits.delete",
    async (client, proof) =>
      client.call("wallets.limits.delete", { limit_id: await getLimitId(client), ...proof }),
  ],
  [
    "wallets.limits.delete.cancel",
    async (client, proof) =>
      client.call("wallets.limits.delete.cancel", { limit_id: await getLimitId(client), ...proof }),
  ],
  [
    "wallets.transactions.exchange",
    async (client, proof) => {
      // `send` runs again for each attempt, so each attempt gets its own token and doesn't depend
      // on one that an earlier attempt used.
      const { token } = await unwrap(
        client.call("wallets.transactions.exchange_token.create", {
          from_wallet_id: WALLET,
          from_currency: "BTC",
          to_currency: "TRX",
          from_amount: "0.1",
        }),
      );
      return client.call("wallets.transactions.exchange", { token, ...proof });
    },
  ],
  [
    "wallets.withdrawals.confirm",
    async (client, proof) => {
      const { id } = await unwrap(
        client.call("wallets.withdrawals.create", {
          wallet_id: WALLET,
          amount: "0.1",
          fee: "0.00005",
          address: "bc1qoutsideoutsideoutsideoutside",
          currency: "BTC",
          network: "bitcoin:main",
          batch: false,
        }),
      );
      // The cast only satisfies the type checker. When `proof` is `{}`, the call still goes out
      // without a second factor.
      return client.call("wallets.withdrawals.confirm", { withdrawal_id: id, ...(proof as TwoFaProof) });
    },
  ],
  [
    "accounts.totp.settings.set",
    (client, proof) =>
      client.call("accounts.totp.settings.set", { included: ["login"], excluded: [], ...proof }),
  ],
  ["accounts.totp.delete", (client, proof) => client.call("accounts.totp.delete", proof)],
  // An account that still has money can't be deleted.
  [
    "accounts.delete",
    (client, proof) => client.call("accounts.delete", proof),
    expect.stringContaining("balance is not empty"),
  ],
];

// Each change appears twice, once for each kind of proof, so the 12 entries make 24 tests.
it.each(changes.flatMap((change) => [["a code", ...change] as const, ["a fingerprint", ...change] as const]))(
  "makes a protected change only if the user confirms it with %s: %s",
  async (proof, method, send, outcome = "done") => {
    const { root, device, getCode, open, confirm } = await openCodeScreen({ method, send });
    await unwrap(root.twoFaSettingsState.update(getCode(), [], ["exchange"]));
    const client = root.tovrinWalletJsonRpcClient;
    const code = { code_2fa: getCode(), utc_2fa: new Date().toISOString() };
    // The update and delete changes need an existing entry to work on.
    await unwrap(client.call("accounts.ip_settings.add", { ...entry, ...code }));
    // The server must refuse the change without a proof. Otherwise, the success below would say
    // nothing about the second factor.
    expect(await send(client, {})).toMatchObject({ left: { body: { code: 2009 } } });
    await open();
    if (proof === "a code") {
      // A wrong code leaves the screen usable. The next attempt clears the error text first, so
      // the second report contains only the outcome.
      expect(await confirm(({ onSubmit }) => onSubmit("000000"))).toEqual([WRONG_CODE]);
      expect(await confirm(({ onSubmit }) => onSubmit(getCode()))).toEqual([outcome]);
    } else {
      // A cancelled prompt gives no signature, so nothing is sent and no error appears.
      expect(await confirm(({ onBiometricPress }) => onBiometricPress())).toEqual([]);
      device.biometrics.answer = "finger";
      expect(await confirm(({ onBiometricPress }) => onBiometricPress())).toEqual([outcome]);
    }
  },
);

it("warns the user that a change may have been made if the server's answer was lost", async () => {
  const { server, network, connect, getCode, open, confirm, report } = await openCodeScreen();
  await open();
  server.ignoreNext(METHOD);
  // The answer can get lost in two ways, and both must give the same warning: here the request
  // times out, and below the connection breaks while the server is holding the answer.
  expect(await confirm(({ onSubmit }) => onSubmit(getCode()), 60_000)).toEqual([NO_ANSWER]);
  const answer = server.hold(METHOD);
  await confirm(({ onSubmit }) => onSubmit(getCode()));
  await act(async () => network.cut());
  expect(report()).toEqual([NO_ANSWER]);
  answer();
  await act(connect);
  // A lost answer must not block the screen: `isSending` is false again, so a new code goes
  // through.
  expect(await confirm(({ onSubmit }) => onSubmit(getCode()))).toEqual(["done"]);
});

it("sends a code only once, even if the user submits it twice", async () => {
  const { server, getCode, open, confirm } = await openCodeScreen();
  await open();
  expect(await confirm(({ onSubmit }) => [onSubmit(getCode()), onSubmit(getCode())])).toEqual(["done"]);
  expect(server.calls(METHOD)).toHaveLength(1);
});

it("sends nothing and opens no other screen after the user has closed the code screen", async () => {
  const { server, device, getCode, open, confirm, report } = await openCodeScreen();
  const { leave } = await open();
  const count = () => server.calls(METHOD).length;
  device.biometrics.answer = "finger";
  // Holding the payload keeps the fingerprint confirmation unfinished, so that the user can leave
  // in the middle of it.
  const answerPayload = server.hold("accounts.biometry.get_action_payload");
  await confirm(({ onBiometricPress }) => onBiometricPress());
  const answer = server.hold(METHOD);
  // An unfinished prompt doesn't block a code, because `isSending` only becomes true once a change
  // is being sent.
  await confirm(({ onSubmit }) => onSubmit(getCode()));
  leave();
  answerPayload();
  answer();
  // The one call is the code that was sent before leaving. The late payload adds no second call,
  // and "done" isn't logged because the screen is closed.
  expect([await confirm(() => {}), report(), count()]).toEqual([[], [], 1]);
});

// The last two columns are the titles of the messages shown after leaving, and how often the
// screens are reloaded.
it.each([
  ["reloads the data if a change succeeds after the user has closed the screen", "made", [], 1],
  ["reports a change that fails after the user has closed the screen", "rejected", [WRONG_CODE], 1],
  ["reports a lost answer after the user has closed the screen", "unanswered", [NO_ANSWER], 1],
  ["doesn't report a lost answer after the user has signed out", "signed out", [], 0],
])("%s", async (_, end, messages, reloads) => {
  const { root, server, network, tick, getCode, open, confirm } = await openCodeScreen();
  const { leave } = await open();
  const answer = server.hold(METHOD);
  await confirm(({ onSubmit }) => onSubmit(end === "rejected" ? "000000" : getCode()));
  leave();
  if (end === "signed out") {
    // The clock has to move on while the sign-out is pending, so both run together. Afterwards the
    // account's ID no longer matches the one from the start of the attempt, so the result is
    // dropped without a message or a reload.
    await act(async () => void (await Promise.all([root.authClient.signOut(), tick(6000)])));
  } else if (end === "unanswered") {
    network.cut();
  }
  answer();
  await act(() => tick(0));
  const shown = root.flashMessage.getMessages();
  // The messages must be private, since they concern the account that made the change.
  expect(shown).toEqual(messages.map((title) => expect.objectContaining({ title, isPrivate: true })));
  expect(root.connectionCheck.reloadCount).toBe(reloads);
});

it("asks for a fingerprint and requests a Telegram code only once when the screen opens", async () => {
  const { device, network, addTelegram, connect, getSentCodes, open, report } = await openCodeScreen();
  await addTelegram(USER);
  device.biometrics.answer = "finger";
  await open();
  expect([report(), getSentCodes()]).toEqual([["done"], 1]);
  act(() => network.cut());
  await act(connect);
  // Reconnecting while the screen stays open must repeat neither the prompt nor the code request.
  // The hooks remember both in refs that outlive a reload.
  expect([report(), getSentCodes()]).toEqual([[], 1]);
});

it("lets the user open the fingerprint prompt again if they left the app before the prompt appeared", async () => {
  const { device, leave, returnToApp, tick, open, confirm } = await openCodeScreen();
  await open();
  // The first signature never settles, like a prompt that never appeared. Later calls reach the
  // real method again. The spy is set after `open`, so the automatic prompt isn't counted.
  const sign = vi.spyOn(device.biometrics, "sign").mockReturnValueOnce(new Promise(() => {}));
  device.biometrics.answer = "finger";
  const pressFinger = () => confirm(({ onBiometricPress }) => onBiometricPress());
  expect(await pressFinger()).toEqual([]);
  act(leave);
  act(returnToApp);
  await act(() => tick(1000));
  // This only works if the first confirmation has ended by now, because `onBiometricPress` ignores
  // presses while `isPromptOpen` is true.
  expect(await pressFinger()).toEqual(["done"]);
  expect(sign).toHaveBeenCalledTimes(2);
});

it("hides the fingerprint button after the phone has invalidated the biometric key", async () => {
  const { device, open, confirm } = await openCodeScreen();
  const offers: boolean[] = [];
  // Records whether the button is offered, without pressing anything.
  const look = () => confirm(({ showBiometricButton }) => offers.push(showBiometricButton));
  await open();
  await look();
  device.biometrics.addFinger();
  // The button is still there after the new finger was added, and this press makes the app use the
  // outdated key. Only then is the button expected to be gone.
  await confirm(({ onBiometricPress }) => onBiometricPress());
  await look();
  expect(offers).toEqual([true, false]);
});
