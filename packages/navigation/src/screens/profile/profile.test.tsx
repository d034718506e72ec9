/*
 * Checks the profile screens by driving the whole app against a test server, in the wide or the
 * phone layout. Each test opens a screen, acts as the user or changes the account on the server,
 * and then checks the page, the navigation stack, the flash messages or the calls that the server
 * received. `settle` has to be awaited between an action and a check that depends on its result.
 */
import { typeInto } from "common/testing";
import { urlLinks } from "core";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../testing/renderPhoneLayout";
import { renderWideLayout } from "../../testing/renderWideLayout";

async function openWideProfile() {
  const app = await renderWideLayout("demo");
  app.navigate("ShowProfile");
  await app.settle();
  return {
    ...app,
    // Searches the page anew on each call, so tests get the input that is there now, or null.
    findField: (placeholder: string) =>
      app.page.querySelector<HTMLInputElement>(`input[placeholder="${placeholder}"]`),
  };
}

it("updates the name field when the user changes their name on another device", async () => {
  const { server, findField, press, settle } = await openWideProfile();
  typeInto(findField("Enter your username"), "Ann");
  press("Save");
  await settle();
  // The change is made on the server, not through the form, so the app has to pick it up by
  // itself.
  act(() => void server.account({ account: "demo", patch: { name: "Bob" } }));
  await settle();
  expect(findField("Enter your username")?.value).toBe("Bob");
});

it("saves the name even if the account has no user ID", async () => {
  const { server, findField, press, settle } = await openWideProfile();
  act(() => void server.account({ account: "demo", patch: { user_id: "" } }));
  await settle();
  typeInto(findField("Enter your username"), "Ann");
  press("Save");
  await settle();
  // The empty user ID must not be sent along with the name.
  expect(server.calls("accounts.update").map(({ params }) => params)).toEqual([{ name: "Ann" }]);
});

it("keeps the text of the coin search when the user switches to fiat currencies and back", async () => {
  const { click, findField } = await openWideProfile();
  typeInto(findField("Search a Coin"), "eth");
  await click("profile_default_fiat_btn");
  await click("profile_default_crypto_btn");
  expect(findField("Search a Coin")?.value).toBe("eth");
});

it("links a Telegram account only once, even if Telegram's page reports the result twice", async () => {
  const { root, device, network, server, getStack, press, reset, settle } = await renderPhoneLayout("demo");
  reset("Root", "PromptLinkToTelegram");
  await settle();
  press("Link account");
  // The result is Base64-encoded JSON, carried in the fragment of the address.
  const result = btoa(JSON.stringify({ id: 42, first_name: "Ann" }));
  const address = `${root.configuration.values.telegramOauthOrigin}#tgAuthResult=${result}`;
  // Kept in a variable so that both reports reach the same handler, whatever the first one does to
  // `device.webPage`.
  const { onAddressChange } = device.webPage ?? {};
  // Both reports come within one `act`, with no `settle` between them, so the second can't wait
  // for the first to finish.
  act(() => {
    network.cut();
    onAddressChange?.(address);
    onAddressChange?.(address);
  });
  await settle();
  expect([server.calls("accounts.telegram.link").length, getStack()]).toEqual([1, ["Root"]]);
});

it("closes the currency list even if the user chooses the current base currency", async () => {
  const { server, getStack, page, reset, settle } = await renderPhoneLayout("demo");
  reset("Root", "PromptBaseFiatSetting");
  await settle();
  // Ancestors come before their descendants in document order, so the last exact match is the
  // innermost element of that text.
  const current = [...page.querySelectorAll<HTMLElement>("*")].findLast(
    ({ textContent }) => textContent === "USD",
  );
  act(() => current?.click());
  await settle();
  expect(getStack()).toEqual(["Root"]);
  // The choice is still sent to the server, although it changes nothing.
  expect(server.calls("accounts.update").map(({ params }) => params)).toEqual([{ base_fiat: "USD" }]);
});

it("lets the user choose another base currency if the server no longer offers the current one", async () => {
  const { server, click, page, reset, settle } = await renderPhoneLayout("demo");
  act(() => void server.account({ account: "demo", patch: { base_fiat: "DEM", base_crypto: "OLD" } }));
  await settle();
  // Confirms that the app has taken over the unknown currency before the list opens.
  expect(page.textContent).toContain("Total Balance– DEM");
  reset("Root", "PromptBaseFiatSetting");
  await settle();
  await click("1-fiat-item");
  expect(server.calls("accounts.update").map(({ params }) => params)).toEqual([{ base_fiat: "USD" }]);
});

it("closes the currency list before the server has answered, and reports if the choice can't be saved", async () => {
  const { root, server, click, getStack, reset, settle } = await renderPhoneLayout("demo");
  reset("Root", "PromptBaseFiatSetting");
  await settle();
  // Holds back the answer, so that the next check runs while the request is still pending.
  const answer = server.hold("accounts.update");
  server.failNext("accounts.update");
  await click("1-fiat-item");
  // The list is already closed, and there is no message because the failure isn't known yet.
  expect([getStack(), root.flashMessage.getMessages()]).toEqual([["Root"], []]);
  answer();
  await settle();
  expect(root.flashMessage.getMessages()).toMatchObject([{ variant: "danger" }]);
});

it("returns to the wallets and offers the support page if the server refuses to delete the account", async () => {
  const { root, click, getStack, reset, settle } = await renderPhoneLayout("demo");
  reset("Root", "ShowProfile", "PromptAccountDeletion");
  await settle();
  await click("approve-remove-btn");
  expect(getStack()).toEqual(["Root"]);
  expect(root.flashMessage.getMessages()).toMatchObject([{ variant: "info", link: urlLinks.support }]);
});

it("offers a link to the support page if an account can't be deleted because it still holds money", async () => {
  const { device, server, page, reset, settle, type } = await renderPhoneLayout("demo2fa");
  reset("Root", "PromptOtpToDeleteAccount");
  await settle();
  // Typing the whole code is enough to submit it: the test presses no button.
  type("2fa-input", server.code({ account: "demo2fa" }).code);
  await settle();
  const links = [...page.querySelectorAll<HTMLElement>("[role=link]")];
  links.find(({ textContent }) => textContent === "Support team")?.click();
  expect(device.openedUrls).toEqual([urlLinks.support]);
});
