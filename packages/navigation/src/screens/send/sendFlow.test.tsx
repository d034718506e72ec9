import { typeInto } from "common/testing";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { describe, expect, it, vi } from "vitest";
import { NavigationRoot } from "../..";
import { renderAndSettle } from "../../testing/renderAndSettle";

const CREATE = "wallets.withdrawals.create";
const CONFIRM = "wallets.withdrawals.confirm";
const USER = "demo2fa";
const TERMS = {
  walletId: `${USER}-4`,
  currency: "USDT",
  addressCurrency: "USDT",
  addressNetwork: "ethereum:main",
  addressTo: `0x${"1".repeat(40)}`,
  amount: "100",
  fee: "3",
};

describe.each([
  ["phone", 400],
  ["wide", 1280],
])("in the %s layout", (_, width) => {
  async function openApp(numbers = {}) {
    const app = await createTestRoot({ numbers });
    app.resize(width);
    await app.signIn(USER);
    const rendered = await renderAndSettle(app, <NavigationRoot />);
    const { page, settle } = rendered;
    const { flashMessage, navigationContainer } = app.root;
    const find = (selector: string) =>
      [...page.querySelectorAll<HTMLElement>(selector)].findLast((one) => !one.closest("[inert]"));
    const pressSend = () => find("[data-testid=send-submit-btn]")?.click();
    const open = async (name: string, params?: object) => {
      act(() => navigationContainer.ref?.navigate(name, params));
      await settle();
    };
    return {
      ...rendered,
      open,
      pressSend,
      getScreen: () => navigationContainer.ref?.getCurrentRoute()?.name,
      getPage: () => find("[role=group]")?.textContent,
      getMessages: () =>
        flashMessage.getMessages().map(({ title, text }) => `${title.trim()} ${text ?? ""}`.trim()),
      getTotal: () =>
        Number(app.server.wallets({ account: USER }).find(({ id }) => id === TERMS.walletId)?.total),
      /** Opens the prompt for the one-time code with a double press, which must do the same as a single press. */
      async prepare(change = {}) {
        await open("PromptConfirmationToSendCrypto", { ...TERMS, ...change });
        act(() => {
          pressSend();
          pressSend();
        });
        await settle();
      },
      async enterCode() {
        typeInto(find("input[maxlength='6']"), app.server.code({ account: USER }).code);
        await settle();
      },
    };
  }

  it("sends only the payment that the user sees while entering the code, even if an earlier one has failed", async () => {
    const { prepare, enterCode, server, network, settle, getPage, getScreen, getTotal } = await openApp();
    const before = getTotal();
    await prepare();
    server.ignoreNext(CONFIRM);
    await enterCode();
    act(() => network.cut());
    await settle();
    expect(getPage()).toContain("The payment hasn’t gone out.");
    await prepare({ addressNetwork: "bsc:main", fee: "0.3" });
    expect(getPage()).toContain(`Amount:100 USDTTo:${TERMS.addressTo}Network:BNB Smart Chain (BEP-20)`);
    await enterCode();
    expect(getScreen()).toBe("NotifyAboutSuccessfulSending");
    expect(before - getTotal()).toBeCloseTo(100.3, 8);
  });

  it("returns to the form after the user has selected a network, even if they came from the confirmation", async () => {
    const { root, open, press, click, settle } = await openApp();
    await open("PromptConfirmationToSendCrypto", TERMS);
    press("Edit: To");
    await settle();
    await click("blockchain_list");
    await click("blockchain_item_BNB_Smart_Chain");
    expect(root.navigationContainer.ref?.getCurrentRoute()).toMatchObject({
      name: "PromptOutputAddress",
      params: { addressNetwork: "bsc:main", isEditable: true },
    });
  });

  it("selects the lowest fee when the user changes the network in the confirmation", async () => {
    const { open, press, click, resize, settle, getPage } = await openApp();
    await open("PromptConfirmationToSendCrypto", { ...TERMS, addressNetwork: "bsc:main", fee: "0.3" });
    press("Edit: Network");
    await settle();
    await click("blockchain_item_Ethereum");
    expect(getPage()).toContain("Network fee:2 USDT");
    act(() => resize(1680 - width));
    await settle();
    expect(getPage()).toContain("Network fee:2 USDT");
  });

  it("keeps the chosen fee if the window is resized before the fees are loaded", async () => {
    const { open, resize, server, settle, getPage } = await openApp();
    const release = server.hold("wallets.withdrawals.estimated_fee");
    await open("PromptCommissionForSending", {
      walletId: `${USER}-1`,
      currency: "BTC",
      addressCurrency: "BTC",
      addressNetwork: "bitcoin:main",
      addressTo: "1BoatSLRHtKNngkdXEeobR76b53LETtpyT",
      amount: "0.005",
      fee: "0.0001",
    });
    act(() => resize(1680 - width));
    release();
    await settle();
    expect(getPage()).toContain("Network fee0.0001 BTC");
  });

  it("tells the user to open a wallet if a payment link doesn't name a currency", async () => {
    const { openLink, settle, getMessages } = await openApp();
    act(() => openLink("com.tovrinwallet://o/1BoatSLRHtKNngkdXEeobR76b53LETtpyT"));
    await settle(3000);
    expect(getMessages()).toEqual([expect.stringContaining("Open the wallet")]);
  });

  it("creates only one withdrawal if the user keeps pressing the button while the server is slow", async () => {
    const { open, pressSend, server, tick, settle, getScreen } = await openApp();
    await open("PromptConfirmationToSendCrypto", TERMS);
    const release = server.hold(CREATE);
    await act(async () => {
      for (let press = 0; press < 5; press += 1) {
        pressSend();
        await tick(100);
      }
    });
    release();
    await settle();
    expect([server.calls(CREATE).length, getScreen()]).toEqual([1, "PromptOtpToSendCrypto"]);
  });

  it.each([
    ["PromptConfirmationToSendCrypto", "wallets.addresses.validate", "send-submit-btn"],
    ["PromptConfirmationForExchange", "accounts.totp.settings.get", "exchange-submit-btn"],
  ] as const)(
    "cancels the payment if the user goes back before it is sent, but not if they resize the window (%s)",
    async (step, checkMethod, button) => {
      const [method, next] =
        step === "PromptConfirmationToSendCrypto"
          ? ([CREATE, "PromptOtpToSendCrypto"] as const)
          : (["wallets.transactions.exchange", "NotifyAboutSuccessfulExchange"] as const);
      const { root, open, requestQuote, click, resize, server, settle, getScreen } = await openApp();
      const quote = await requestQuote({
        walletIdFrom: TERMS.walletId,
        currencyFrom: TERMS.currency,
        currencyTo: "ETH",
        valueFrom: "100",
      });
      const submit = async (interrupt: () => unknown) => {
        await open(step, method === CREATE ? TERMS : quote);
        const answer = server.hold(checkMethod);
        await click(button);
        act(() => void interrupt());
        await settle();
        answer();
        await settle();
        return server.calls(method).length;
      };
      expect(await submit(() => root.navigationContainer.ref?.goBack())).toBe(0);
      expect(await submit(() => resize(1680 - width))).toBe(1);
      expect(getScreen()).toBe(next);
    },
  );

  it.each([
    ["a withdrawal", CONFIRM, "ListHistory", "Sent successfully 100 USDT → 0x11111...111111"],
    [
      "an exchange",
      "wallets.transactions.exchange",
      "ListWallets",
      "Exchanged successfully 100 USDT → 0.03125 ETH",
    ],
  ] as const)(
    "makes %s that the user has confirmed, even if they go back immediately",
    async (_, method, nextScreen, message) => {
      const app = await openApp();
      const { root, device, server, prepare, enterCode, open, click, settle, getScreen, getMessages } = app;
      const quote = await app.requestQuote({
        walletIdFrom: TERMS.walletId,
        currencyFrom: TERMS.currency,
        currencyTo: "ETH",
        valueFrom: "100",
      });
      await (method === CONFIRM ? prepare() : open("PromptConfirmationForExchange", quote));
      const set = device.secrets.set.bind(device.secrets);
      vi.spyOn(device.secrets, "set").mockImplementation(async (...record) => {
        await new Promise((resolve) => setTimeout(resolve, 3000));
        return set(...record);
      });
      await (method === CONFIRM ? enterCode() : click("exchange-submit-btn"));
      act(() => root.navigationContainer.ref?.goBack());
      expect(server.calls(method)).toEqual([]);
      await settle(10_000);
      expect([server.calls(method).length, getScreen(), getMessages()]).toEqual([1, nextScreen, [message]]);
    },
  );

  it("asks for a fingerprint and a Telegram code when the code screen appears, but not when the layout changes", async () => {
    const { root, device, server, addTelegram, prepare, open, resize, settle, getScreen } = await openApp();
    await addTelegram(USER);
    await root.biometricSettingsManager.addTwoFaBiometrics(server.code({ account: USER }).code);
    device.biometrics.answer = "cancel";
    await prepare();
    act(() => resize(1680 - width));
    await settle();
    expect(getScreen()).toBe("PromptOtpToSendCrypto");
    expect(device.biometrics.prompts).toHaveLength(1);
    expect(server.calls("accounts.totp.channels.send_code")).toHaveLength(1);
    await open("ListLimits");
    act(() => root.navigationContainer.ref?.goBack());
    await settle();
    expect([getScreen(), device.biometrics.prompts.length]).toEqual(["PromptOtpToSendCrypto", 2]);
  });

  it("blocks a second payment until the result of the first one is known", async () => {
    const { prepare, enterCode, open, server, settle, getMessages, getScreen, getTotal } = await openApp();
    const before = getTotal();
    await prepare();
    const release = server.hold(CONFIRM);
    await enterCode();
    await open("ShowWallet", { walletId: TERMS.walletId, currencyCode: TERMS.currency });
    await prepare({ amount: "101" });
    expect([getScreen(), getMessages()]).toEqual([
      "PromptConfirmationToSendCrypto",
      [expect.stringContaining("We don’t know yet")],
    ]);
    release();
    await settle();
    expect(getMessages().at(-1)).toBe("Sent successfully 100 USDT → 0x11111...111111");
    expect(before - getTotal()).toBe(103);
  });

  it("returns to the form if the withdrawal has expired before the user enters the code", async () => {
    const { prepare, enterCode, settle, getMessages, getPage, getScreen } = await openApp({
      unconfirmedWithdrawalLife: 1000,
    });
    await prepare();
    await settle();
    await enterCode();
    expect([getScreen(), getMessages()]).toEqual(["PromptOutputAddress", ["sendCrypto.code.expired"]]);
    expect(getPage()).toContain("Ethereum (ERC-20)");
  });
});
