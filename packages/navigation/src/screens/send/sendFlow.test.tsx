/*
 * Drives the payment screens through the whole app, running each test at the widths 400 and 1280.
 * `openApp` signs in, renders the navigation and returns helpers that press, type and read on one
 * running app. The test server plays the other side: a test makes it hold, fail or ignore a call
 * before the step that triggers that call, then lets it answer. Results are read from the current
 * route, the visible text, the flash messages and the server's own balance, so a test can tell
 * what was shown from what was really paid.
 */
import { CommonErrorCode } from "api";
import { typeInto } from "common/testing";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { describe, expect, it } from "vitest";
import { NavigationRoot } from "../..";
import { renderAndSettle } from "../../testing/renderAndSettle";

const CREATE = "wallets.withdrawals.create";
const CONFIRM = "wallets.withdrawals.confirm";
const LOST_ANSWER_TEXT = "The transaction may have gone through: check the history before you try again.";
const USER = "demo2fa";
/**
 * A valid payment that tests open directly or vary by spreading changes over it. Paying it as it
 * stands takes 100 + 3 = 103 from the wallet, which is the difference that the balance checks
 * expect.
 */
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
  // `numbers` goes to the test root unchanged, so a test can shorten a time limit. The width is
  // set before the first render, so the app starts in the layout under test instead of switching
  // to it.
  async function openApp(numbers = {}) {
    const app = await createTestRoot({ numbers });
    app.resize(width);
    await app.signIn(USER);
    const rendered = await renderAndSettle(app, <NavigationRoot />);
    const { page, settle } = rendered;
    const { flashMessage, navigationContainer } = app.root;
    // Several screens can be in the page at once and match the same selector. Skipping inert
    // subtrees and taking the last match leaves the element that the user can reach; without this,
    // a press could land on a covered screen.
    const find = (selector: string) =>
      [...page.querySelectorAll<HTMLElement>(selector)].findLast((one) => !one.closest("[inert]"));
    // Isn't wrapped in `act`, so that callers can put several presses into one. Does nothing when
    // the button is gone, which lets a test keep pressing after the screen has changed.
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
      // `textContent` joins labels and values without separators, which is why expected strings
      // look like "100 USDTTo:".
      getPage: () => find("[role=group]")?.textContent,
      // The outer trim removes the space left by a message without a text, so such a message
      // equals its bare title, as in "sendCrypto.code.expired".
      getMessages: () =>
        flashMessage.getMessages().map(({ title, text }) => `${title.trim()} ${text ?? ""}`.trim()),
      // Asks the server instead of the page, so a payment counts even if the app never showed it.
      getTotal: () =>
        Number(app.server.wallets({ account: USER }).find(({ id }) => id === TERMS.walletId)?.total),
      /** Opens the prompt for the one-time code with a double press, which must do the same as a single press. */
      async prepare(change = {}) {
        await open("PromptConfirmationToSendCrypto", { ...TERMS, ...change });
        // Both presses share one `act`, so the second comes before the test lets the screen settle
        // after the first.
        act(() => {
          pressSend();
          pressSend();
        });
        await settle();
      },
      async enterCode() {
        // Takes the code from the server at the moment of typing, so a test can call this again
        // later and still enter a current one.
        typeInto(find("input[maxlength='6']"), app.server.code({ account: USER }).code);
        await settle();
      },
    };
  }

  it("sends only the payment that the user sees while entering the code, even if an earlier one has failed", async () => {
    const { prepare, enterCode, server, network, settle, getPage, getScreen, getTotal } = await openApp();
    const before = getTotal();
    await prepare();
    // Must come before the code is entered, because entering it is what sends the confirmation.
    server.ignoreNext(CONFIRM);
    await enterCode();
    act(() => network.cut());
    await settle();
    expect(getPage()).toContain(LOST_ANSWER_TEXT);
    // Differs from the failed payment in network and fee only, so the page text and the final
    // balance reveal which of the two was confirmed.
    await prepare({ addressNetwork: "bsc:main", fee: "0.3" });
    expect(getPage()).toContain(`Amount:100 USDTTo:${TERMS.addressTo}Network:BNB Smart Chain (BEP-20)`);
    await enterCode();
    expect(getScreen()).toBe("NotifyAboutSuccessfulSending");
    // Only the second payment may count: 100 + 0.3 = 100.3. The first alone would give 103, and
    // both together 203.3. The comparison is approximate because the subtraction works on
    // floating-point numbers.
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

  it("selects the lowest fee when the user changes the network in the confirmation, even if they could send for free", async () => {
    const { open, press, click, resize, settle, getPage } = await openApp();
    // The amount of 100 is above the free minimum of 50, so a fee of 0 would be possible here. The
    // test expects 2 after the switch to Ethereum, neither 0 nor the earlier 0.3.
    const paid = { addressNetwork: "bsc:main", fee: "0.3", minFreeWithdrawAmount: "50" };
    await open("PromptConfirmationToSendCrypto", { ...TERMS, ...paid });
    press("Edit: Network");
    await settle();
    await click("blockchain_item_Ethereum");
    expect(getPage()).toContain("Network fee:2 USDT");
    // Switches to the other layout: 1680 - 400 = 1280 and 1680 - 1280 = 400. The fee has to
    // survive the change.
    act(() => resize(1680 - width));
    await settle();
    expect(getPage()).toContain("Network fee:2 USDT");
  });

  it("still shows the fee that the server demands when the user comes back to the confirmation", async () => {
    const { root, server, prepare, pressSend, resize, settle, getPage, getScreen } = await openApp();
    // The first attempt to create the withdrawal is refused with a fee of 4 instead of the 3 in
    // `TERMS`. The app still reaches the code screen, so the new fee has to be visible on going
    // back.
    server.failNext(CREATE, CommonErrorCode.EstimatedFeeChanged, { new_fee: "4" });
    await prepare();
    act(pressSend);
    await settle();
    expect(getScreen()).toBe("PromptOtpToSendCrypto");
    act(() => root.navigationContainer.ref?.goBack());
    await settle();
    expect(getPage()).toContain("Network fee:4 USDT");
    act(() => resize(1680 - width));
    await settle();
    expect(getPage()).toContain("Network fee:4 USDT");
  });

  it("keeps the chosen fee if the window is resized before the fees are loaded", async () => {
    const { open, resize, server, settle, getPage } = await openApp();
    // Held before the screen opens, so that the resize happens while the fees are still being
    // requested. Releasing earlier would test a resize with loaded fees instead.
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

  it("fills in the open form when the user selects a scanned code, even if it is for another currency", async () => {
    const { root, open, settle, getPage } = await openApp();
    await root.addressHistoryRepository.add(`ethereum:${TERMS.addressTo}?amount=0.5`);
    // Choices made for the USDT payment. The scanned code is for ETH and leads to another wallet,
    // so none of them may carry over, and the old fee has to go too.
    const earlierChoices = {
      comment: "rent",
      feeChangeDisabled: true,
      isEditable: true,
      minFreeWithdrawAmount: "50",
    };
    await open("PromptOutputAddress", { ...TERMS, ...earlierChoices });
    await open("ListQrCodeHistory");
    act(() => [...document.querySelectorAll<HTMLElement>("[aria-label=Send]")].at(-1)?.click());
    await settle();
    expect(root.navigationContainer.ref?.getCurrentRoute()).toMatchObject({
      name: "PromptOutputAddress",
      params: {
        walletId: `${USER}-3`,
        amount: "0.5",
        fee: undefined,
        comment: undefined,
        feeChangeDisabled: undefined,
        isEditable: undefined,
        minFreeWithdrawAmount: undefined,
      },
    });
    expect(getPage()).toContain("ETH");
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
      // Spreads five presses over time while the request is pending, unlike the double press in
      // `prepare`, which has no pause. One recorded call shows that the later presses were
      // ignored.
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
    ["PromptConfirmationToSendCrypto", CREATE, "send-submit-btn", "PromptOtpToSendCrypto"],
    [
      "PromptConfirmationForExchange",
      "accounts.totp.settings.get",
      "exchange-submit-btn",
      "NotifyAboutSuccessfulExchange",
    ],
  ] as const)(
    "cancels the payment if the user goes back before it is made (%s)",
    async (step, pendingMethod, button, next) => {
      const { root, open, requestQuote, click, server, settle, getScreen, getTotal } = await openApp();
      // Requested in both cases but used only for the exchange. The balance is read afterwards, so
      // the comparison at the end covers just the payment step.
      const quote = await requestQuote({
        walletIdFrom: TERMS.walletId,
        currencyFrom: TERMS.currency,
        currencyTo: "ETH",
        valueFrom: "100",
      });
      const before = getTotal();
      await open(step, step === "PromptConfirmationToSendCrypto" ? TERMS : quote);
      // The order matters: the button starts the held call, the user leaves, and only then does
      // the answer arrive. A late answer must neither open the next screen nor move money.
      const answer = server.hold(pendingMethod);
      await click(button);
      act(() => root.navigationContainer.ref?.goBack());
      await settle();
      answer();
      await settle();
      expect(getScreen()).not.toBe(next);
      expect(getTotal()).toBe(before);
    },
  );

  it("requests a Telegram code when the code screen opens, and asks for a fingerprint again when the user comes back", async () => {
    const { root, device, server, addTelegram, prepare, open, settle, getScreen } = await openApp();
    await act(() => addTelegram(USER));
    await act(() => root.biometricSettingsManager.addTwoFaBiometrics(server.code({ account: USER }).code));
    // Set before the code screen opens, since the prompt appears at once. Cancelling keeps the
    // user on that screen, so the test can leave it, come back and count a second prompt.
    device.biometrics.answer = "cancel";
    await prepare();
    expect([getScreen(), device.biometrics.prompts.length]).toEqual(["PromptOtpToSendCrypto", 1]);
    expect(server.calls("accounts.totp.channels.send_code")).toHaveLength(1);
    await open("ListLimits");
    act(() => root.navigationContainer.ref?.goBack());
    await settle();
    expect([getScreen(), device.biometrics.prompts.length]).toEqual(["PromptOtpToSendCrypto", 2]);
  });

  it("doesn't send a payment twice if the user confirms it again after the answer was lost", async () => {
    const { prepare, enterCode, connect, server, network, settle, getPage, getScreen, getTotal } =
      await openApp();
    const before = getTotal();
    await prepare();
    // The confirmation is under way when the connection breaks, so the app can't know the outcome
    // and shows the warning. After reconnecting, the user enters a code for the same payment.
    const release = server.hold(CONFIRM);
    await enterCode();
    act(() => network.cut());
    release();
    await act(connect);
    await settle();
    expect(getPage()).toContain(LOST_ANSWER_TEXT);
    await settle(30_000);
    await enterCode();
    // One payment costs 100 + 3 = 103; a repeated one would bring the difference to 206.
    expect([getScreen(), before - getTotal()]).toEqual(["NotifyAboutSuccessfulSending", 103]);
  });

  it("tells the user that the payment was made, even if the layout changes before the server answers", async () => {
    const { prepare, enterCode, resize, server, settle, getMessages, getTotal } = await openApp();
    const before = getTotal();
    await prepare();
    const release = server.hold(CONFIRM);
    await enterCode();
    // The layout changes while the confirmation is pending, so the success message must not depend
    // on the screen that sent the request staying as it was.
    act(() => resize(1680 - width));
    release();
    await settle(0);
    expect(getMessages()).toEqual(["screenTitle.sendSuccess"]);
    expect(before - getTotal()).toBe(103);
  });

  it("returns to the confirmation if the withdrawal has expired before the user enters the code", async () => {
    const { prepare, enterCode, settle, getMessages, getScreen } = await openApp({
      unconfirmedWithdrawalLife: 1000,
    });
    await prepare();
    // Comes between creating the withdrawal and entering the code, so that the short life set
    // above is over by the time the code is sent.
    await settle();
    await enterCode();
    expect([getScreen(), getMessages()]).toEqual([
      "PromptConfirmationToSendCrypto",
      ["sendCrypto.code.expired"],
    ]);
  });
});
