/*
 * Checks how the sending form and its neighbouring steps handle focus, fees, memos and scanned
 * codes, in the phone or the wide layout. A test opens a step with route parameters, acts as the
 * user would, and reads the fields, the visible text or the parameters of the current route. Fee
 * estimates come from the test server; holding that call shows what the form does before they are
 * known, and releasing it shows what changes afterwards. The last test follows a payment from the
 * form to the success screen and lists the wallet methods it called.
 */
import { typeInto } from "common/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../testing/renderPhoneLayout";
import { renderWideLayout } from "../../testing/renderWideLayout";

it("focuses the next visible field when the user presses Enter", async () => {
  const { show, settle, find, click } = await renderPhoneLayout("demo2fa");
  await show("PromptOutputAddress", { walletId: "demo2fa-4" });
  // Returns the test id of the element that has the focus after Enter, or undefined if that
  // element has none. The key event must bubble, because React listens at the root of the tree and
  // not on the field itself.
  const goOnFrom = async (field: string) => {
    act(() => find(field).focus());
    act(() => {
      find(field).dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true }));
    });
    await settle();
    return (document.activeElement as HTMLElement).dataset.testid;
  };
  expect(await goOnFrom("wallet-input")).toBe("amount-input");
  // The comment field is still collapsed here, so there is no further field to go to. Once it has
  // been expanded, the same key press reaches it.
  expect(await goOnFrom("amount-input")).toBeUndefined();
  await click("comment_show_btn");
  expect(await goOnFrom("amount-input")).toBe("comment-input");
});

it.each([
  ["PromptAmountToSend", "amount-input"],
  ["PromptCommentToSend", "comment-input"],
] as const)("focuses the field again when the user comes back to %s", async (step, field) => {
  const { root, show, settle } = await renderPhoneLayout("demo2fa");
  const getFocused = () => (document.activeElement as HTMLElement).dataset.testid;
  await show(step, { walletId: "demo2fa-4" });
  await settle();
  expect(getFocused()).toBe(field);
  await show("ListLimits");
  // Proves that the focus really left the field. Otherwise the last check would pass even if
  // coming back did nothing.
  expect(getFocused()).not.toBe(field);
  act(() => root.navigationContainer.ref?.goBack());
  await settle();
  expect(getFocused()).toBe(field);
});

// The smaller amount pays a fee and the larger one is free, so the two rows lie on either side of
// the minimum for free sending.
it.each([
  ["0.02", "true", "0 BTC"],
  ["0.006", "false", "0.00005 BTC"],
])("charges the same fee for a scanned amount of %s BTC as for a typed one", async (amount, isFree, fee) => {
  const { show, settle, find, click, root, sees } = await renderPhoneLayout("demo2fa");
  // The form's parameters after the user has opened a payment link and come back from the confirmation. With a
  // `minFreeWithdrawAmount` of "0", no amount can be sent for free.
  const linked = { amount: "0.005", fee: "0.0001", minFreeWithdrawAmount: "0" };
  // Neither row expects the linked fee of 0.0001, and the first expects free sending despite the
  // linked minimum of "0". The scan therefore has to replace both values along with the amount.
  await show("PromptOutputAddress", { walletId: "demo2fa-1", ...linked });
  await click("qr_scanner_btn");
  // The result isn't awaited; `settle` gives the handler time to fill in the form.
  void root.qrCodeHandler.handle(`bitcoin:1BoatSLRHtKNngkdXEeobR76b53LETtpyT?amount=${amount}`);
  await settle();
  expect((find("amount-input") as HTMLInputElement).value).toBe(amount);
  expect(document.querySelector("[role=switch]")?.getAttribute("aria-checked")).toBe(isFree);
  expect(sees(`Network fee${fee}`)).toBe(true);
});

// No fee is passed in, so the one shown is the form's own choice: 0.00002 for an amount that has
// to pay, and 0 for one large enough to go free.
it.each([
  ["0.005", "0.00002"],
  ["0.02", "0"],
])("preselects the right fee in wide windows (amount: %s BTC, fee: %s BTC)", async (amount, fee) => {
  const { navigate, settle, click, page } = await renderWideLayout("demo2fa");
  navigate("PromptOutputAddress", {
    walletId: "demo2fa-1",
    addressNetwork: "bitcoin:main",
    addressCurrency: "BTC",
    addressTo: "1BoatSLRHtKNngkdXEeobR76b53LETtpyT",
    amount,
  });
  await settle();
  await click("send-next-btn");
  expect(page.textContent).toContain(`Network fee${fee} BTC`);
});

it("doesn't offer to enter the maximum amount until the fee is known", async () => {
  const { server, show, settle, press, find, sees } = await renderPhoneLayout("demo2fa");
  const release = server.hold("wallets.withdrawals.estimated_fee");
  await show("PromptOutputAddress", {
    walletId: "demo2fa-3",
    addressNetwork: "ethereum:main",
    addressCurrency: "ETH",
  });
  // While the estimate is held, the label is visible but 2.51 is not. The maximum offered later is
  // 2.5096, which is 0.0004 less, so showing 2.51 early would promise more than can be sent.
  expect([sees("Maximum:"), sees("Maximum:2.51")]).toEqual([true, false]);
  release();
  await settle();
  press("Maximum:2.5096");
  expect((find("amount-input") as HTMLInputElement).value).toBe("2.5096");
});

it("locks the switch for free sending until the fee has been estimated", async () => {
  const { server, show, settle } = await renderPhoneLayout("demo2fa");
  const release = server.hold("wallets.withdrawals.estimated_fee");
  await show("PromptOutputAddress", {
    walletId: "demo2fa-1",
    addressNetwork: "bitcoin:main",
    addressCurrency: "BTC",
    amount: "0.02",
  });
  // Reads the state after the click, so one call shows both whether the switch is locked and
  // whether the click changed it.
  const press = () => {
    const button = document.querySelector<HTMLElement>("[role=switch]");
    act(() => button?.click());
    return [button?.ariaDisabled, button?.ariaChecked];
  };
  // The click leaves the switch on. After the estimate, the same click turns it off, and the
  // disabled attribute is gone, hence null.
  expect(press()).toEqual(["true", "true"]);
  release();
  await settle();
  expect(press()).toEqual([null, "false"]);
});

it("lets the user change the fee in the confirmation after they have switched to a network with several fees", async () => {
  const { navigate, settle, press, click, sees } = await renderWideLayout("demo2fa");
  navigate("PromptOutputAddress", {
    walletId: "demo2fa-4",
    addressNetwork: "bsc:main",
    addressCurrency: "USDT",
    addressTo: `0x${"1".repeat(40)}`,
    amount: "100",
  });
  await settle();
  await click("send-next-btn");
  press("Edit: To");
  await settle();
  await click("blockchain_list");
  await click("blockchain_item_Ethereum");
  await click("send-next-btn");
  await click("commission-submit-btn");
  expect(sees("Network fee:2 USDT")).toBe(true);
  expect(document.querySelector("[aria-label='Edit: Network fee']")).not.toBeNull();
});

it("keeps the keyboard from capitalizing a memo, and removes a trailing space", async () => {
  const { root, show, find, type, click } = await renderPhoneLayout("demo2fa");
  const known = { addressNetwork: "ton:main", addressCurrency: "TON", addressTo: "any", amount: "1" };
  await show("PromptCommentToSend", { walletId: "demo2fa-6", currency: "TON", ...known });
  const field = find("comment-input");
  // A memo has to reach the recipient exactly as given, so the keyboard must neither capitalize
  // nor correct it.
  expect([field.getAttribute("autocapitalize"), field.getAttribute("autocorrect")]).toEqual(["none", "off"]);
  // The trailing space is typed on purpose: "5f1b " has to end up as "5f1b" in the route
  // parameters.
  type("comment-input", "5f1b ");
  await click("commission-submit-btn");
  expect(root.navigationContainer.ref?.getCurrentRoute()?.params).toMatchObject({ comment: "5f1b" });
});

it("fills in the memo from a QR code or link, and removes it when the user scans the code of another recipient", async () => {
  const { root, server, show, settle, find, click } = await renderPhoneLayout("demo2fa");
  server.deposit({ wallet_id: "demo2fa-6", amount: "3" });
  await settle();
  await show("PromptOutputAddress", { walletId: "demo2fa-6" });
  // Two addresses of 2 + 46 = 48 characters that differ only in the repeated letter, so the form
  // sees two distinct recipients.
  const [exchange, friend] = ["A", "B"].map((letter) => `UQ${letter.repeat(46)}`);
  const getMemo = () => (find("comment-input") as HTMLInputElement).value;
  const scan = async (text: string) => {
    await click("qr_scanner_btn");
    void root.qrCodeHandler.handle(text);
    await settle();
    return getMemo();
  };
  const link = `ton:${exchange}?text=k7dJ29`;
  // The memo comes from the `text` parameter of the code. The collapsed field has to open as well,
  // so that the user sees what will be sent with the payment.
  expect(await scan(link)).toBe("k7dJ29");
  expect(find("comment_show_btn").getAttribute("aria-expanded")).toBe("true");
  // This code has no `text`. Keeping the old memo would attach the first recipient's reference to
  // a payment for someone else, so the field must become empty.
  expect(await scan(`ton:${friend}`)).toBe("");
  // Follows the link route instead of the scanner, starting from the emptied field, so the memo
  // can only come from the link.
  await show("RedirectToSend", { crypto: "TON", address: exchange, externalFrom: link });
  expect(getMemo()).toBe("k7dJ29");
});

it("keeps a typed memo when the user opens the scanner from the header", async () => {
  const { root, server, navigate, settle, find, type, click } = await renderWideLayout("demo2fa");
  server.deposit({ wallet_id: "demo2fa-6", amount: "3" });
  navigate("PromptOutputAddress", { walletId: "demo2fa-6" });
  await settle();
  type("comment-input", "k7dJ29");
  await click("main_qr_scan");
  // A bare address without a memo. No recipient had been entered before, so the typed memo doesn't
  // belong to someone else and stays, unlike in the test above.
  void root.qrCodeHandler.handle(`UQ${"A".repeat(46)}`);
  await settle();
  expect((find("comment-input") as HTMLInputElement).value).toBe("k7dJ29");
});

it("skips the choice of the fee if the network offers only one", async () => {
  const { show, click, sees, page } = await renderPhoneLayout("demo2fa");
  const known = { addressCurrency: "USDT", addressTo: `0x${"1".repeat(40)}`, amount: "100" };
  await show("PromptAmountToSend", {
    walletId: "demo2fa-4",
    currency: "USDT",
    addressNetwork: "bsc:main",
    ...known,
  });
  // Submitting the amount leads straight to the confirmation with the fee of 0.3. With nothing to
  // choose from, the button for editing the fee is missing too.
  await click("commission-submit-btn");
  expect(sees("Network fee:0.3 USDT")).toBe(true);
  expect(page.querySelector("[aria-label='Edit: Network fee']")).toBeNull();
});

it("hides the explanation of free sending when another screen opens", async () => {
  const { show, settle, press, sees } = await renderPhoneLayout("demo2fa");
  await show("PromptOutputAddress", {
    walletId: "demo2fa-1",
    addressNetwork: "bitcoin:main",
    addressCurrency: "BTC",
  });
  press("No commission");
  await settle();
  expect(sees("To withdraw without network fee")).toBe(true);
  await show("ListLimits");
  expect(sees("To withdraw without network fee")).toBe(false);
});

it("keeps the chosen fee if the user edits the payment before the fees have been loaded", async () => {
  const { server, show, settle, press, type, click, sees } = await renderPhoneLayout("demo2fa");
  // Keeps the fees unknown until the user has left the confirmation for the comment step. They are
  // released there, so they arrive in the middle of the edit.
  const release = server.hold("wallets.withdrawals.estimated_fee");
  await show("PromptConfirmationToSendCrypto", {
    walletId: "demo2fa-1",
    currency: "BTC",
    addressNetwork: "bitcoin:main",
    addressCurrency: "BTC",
    addressTo: "1BoatSLRHtKNngkdXEeobR76b53LETtpyT",
    amount: "0.02",
    fee: "0.0001",
  });
  press("Edit: Comment");
  await settle();
  release();
  type("comment-input", "rent");
  await click("commission-submit-btn");
  // An amount of 0.02 could go free, so a fee chosen anew would be 0. Seeing 0.0001 shows that the
  // user's choice outlived both the edit and the late estimate.
  expect(sees("Network fee:0.0001 BTC")).toBe(true);
});

it("copies an address from the scan history if several wallets could send money to it", async () => {
  const { root, device, show, settle, press } = await renderPhoneLayout("demo");
  await root.addressHistoryRepository.add("1BoatSLRHtKNngkdXEeobR76b53LETtpyT");
  await show("ListQrCodeHistory");
  press("Send");
  await settle();
  // With no single wallet to open, the press on "Send" puts the address on the clipboard and asks
  // the user to pick a wallet.
  expect([device.copiedTexts, root.flashMessage.getMessages()]).toMatchObject([
    ["1BoatSLRHtKNngkdXEeobR76b53LETtpyT"],
    [{ title: expect.stringContaining("Open the wallet") }],
  ]);
});

it("sends a payment without loading the history", async () => {
  const { root, server, show, settle, click, page } = await renderPhoneLayout("demo2fa");
  // Signing in and rendering have already made calls. Their number is the point from which the
  // calls of the payment itself are counted.
  const earlierCalls = server.calls().length;
  await show("PromptOutputAddress", {
    walletId: "demo2fa-4",
    addressNetwork: "ethereum:main",
    addressCurrency: "USDT",
    addressTo: `0x${"1".repeat(40)}`,
    amount: "100",
  });
  await click("send-next-btn");
  await click("send-submit-btn");
  typeInto(page.querySelector("input[maxlength='6']"), server.code({ account: "demo2fa" }).code);
  await settle();
  expect(root.navigationContainer.ref?.getCurrentRoute()?.name).toBe("NotifyAboutSuccessfulSending");
  const methods = server
    .calls()
    .slice(earlierCalls)
    .map(({ name }) => name);
  // Repeats and order are ignored, but the set has to match exactly, so a request for the history
  // under `wallets.` would fail the test. Methods with other prefixes aren't compared.
  expect([...new Set(methods.filter((name) => name.startsWith("wallets.")))].sort()).toEqual([
    "wallets.addresses.validate",
    "wallets.limits",
    "wallets.list",
    "wallets.withdrawals.confirm",
    "wallets.withdrawals.create",
    "wallets.withdrawals.estimated_fee",
  ]);
});
