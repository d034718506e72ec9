/*
 * Renders the whole navigation on a test root and uses the welcome screen as a user would. The
 * tests cover both layouts, the switch between them, the sign-in itself and the choice of
 * environment. Sheets are recognised by the label of the dialog element, and buttons by their text
 * or their test id.
 */
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it, vi } from "vitest";
import { NavigationRoot } from "../../../NavigationRoot";
import { renderAndSettle } from "../../../testing/renderAndSettle";

async function openApp() {
  const app = await createTestRoot();
  const rendered = await renderAndSettle(app, <NavigationRoot />);
  // Returns the label of the first dialog on the page, or undefined if there is none.
  return { ...rendered, getSheet: () => rendered.page.querySelector("[role=dialog]")?.ariaLabel };
}

it("offers the sign-in providers in a sheet on the phone", async () => {
  const { press, getSheet, settle } = await openApp();
  expect(getSheet()).toBeUndefined();
  press("Sign In");
  expect(getSheet()).toBe("Choose sign-in option");
  press("Sign in with Google");
  await settle();
  // The log-in sheet stays open after a choice, so the test has to close it before it opens the
  // other one.
  expect(getSheet()).toBe("Choose sign-in option");
  press("Close");
  await settle();
  press("Create account");
  expect(getSheet()).toBe("Create Wallet with");
  // This title differs from the one in the log-in sheet only by its capital "In".
  press("Sign In with Google");
  await settle();
  expect(getSheet()).toBeUndefined();
});

it.each(["google", "apple"])("signs in with %s", async (provider) => {
  const { device, server, find, press, settle } = await openApp();
  device.identity = "demo";
  press("Sign In");
  act(() => find(`login-${provider}-btn`).click());
  await settle();
  // The last call to the server must name the provider that was pressed.
  expect(server.calls().at(-1)).toMatchObject({ params: { provider } });
  expect(document.title).toBe("Enter Your PIN code");
});

it("opens the Google sign-in only once if the user presses its button twice", async () => {
  const { device, press, settle } = await openApp();
  const ask = vi.spyOn(device.google, "signIn");
  press("Sign In");
  press("Sign in with Google");
  // Comes well within the second during which useAuthVariantPress ignores further Google presses.
  press("Sign in with Google");
  await settle();
  expect(ask).toHaveBeenCalledOnce();
});

it("closes the sign-in sheet when the window becomes wide, and doesn't reopen it when the window becomes narrow", async () => {
  const { resize, press, getSheet } = await openApp();
  press("Sign In");
  // A width of 1000 counts as wide, which removes the sheets from the page. At 400 they are
  // rendered again, but closed.
  act(() => resize(1000));
  expect(getSheet()).toBeUndefined();
  act(() => resize(400));
  expect(getSheet()).toBeUndefined();
});

it("offers the sign-in providers on separate pages in wide windows", async () => {
  const { resize, find, press, getSheet } = await openApp();
  act(() => resize(1000));
  for (const [entry, provider] of [
    ["login-btn", "login-apple-btn"],
    ["create-wallet-btn", "signin-apple-btn"],
  ] as const) {
    // Each pass starts on the welcome screen, so it must end with "Go back"; otherwise the next
    // entry button couldn't be reached.
    act(() => find(entry).click());
    find(provider);
    expect(getSheet()).toBeUndefined();
    press("Go back");
  }
  find("login-btn");
});

it("lets developers switch between environments if there are several", async () => {
  const { root, press, settle } = await openApp();
  // With a single environment, the button isn't rendered, so pressing it throws.
  expect(() => press("Next Environment")).toThrow();
  await act(() => root.configuration.createEnvironment({}));
  press("Next Environment");
  await settle();
  press("Next Environment");
  await settle();
  // With two environments, the second press leads back to the default one.
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual([
    `switch to next env:   custom ${root.configuration.customEnvironments[0]?.id}`,
    "switch to next env:   default",
  ]);
});
