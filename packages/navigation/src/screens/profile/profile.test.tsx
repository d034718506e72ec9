import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { drawApp } from "../../testing/drawApp";
import { openPhone } from "../../testing/openPhone";
import { LargeNavigationRoot } from "../../wide";

async function openWideProfile() {
  const app = await createTestRoot();
  app.resize(1280);
  await app.signIn("demo");
  const drawn = drawApp(app.root, <LargeNavigationRoot />);
  const settle = () => act(() => app.tick(1500));
  await settle();
  act(() => app.root.largeNavigationContainerBinding.ref?.navigate("ShowProfile"));
  await settle();
  return {
    ...app,
    ...drawn,
    settle,
    findField: (placeholder: string) =>
      drawn.page.querySelector<HTMLInputElement>(`input[placeholder="${placeholder}"]`),
    async click(testId: string) {
      act(() => drawn.find(testId).click());
      await settle();
    },
  };
}

function type(field: HTMLInputElement | null, text: string): void {
  act(() => {
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(field, text);
    field?.dispatchEvent(new Event("input", { bubbles: true }));
  });
}

it("shows the name that the account gets elsewhere after one was saved", async () => {
  const { server, findField, press, settle } = await openWideProfile();
  type(findField("Enter your username"), "Ann");
  press("Save");
  await settle();
  act(() => void server.account({ account: "demo", patch: { name: "Bob" } }));
  await settle();
  expect(findField("Enter your username")?.value).toBe("Bob");
});

it("keeps what was searched for while the other base currency is on show", async () => {
  const { click, findField } = await openWideProfile();
  type(findField("Search a Coin"), "eth");
  await click("profile_default_fiat_btn");
  await click("profile_default_crypto_btn");
  expect(findField("Search a Coin")?.value).toBe("eth");
});

it("knows that a Telegram account is linked, though the answer is lost", async () => {
  const { root, server, network, getStack, reset, settle } = await openPhone("demo");
  reset("Root", "PromptLinkToTelegram");
  await settle();
  server.hold("accounts.telegram.link");
  const link = root.linkToTelegram.linkToTelegram(JSON.stringify({ id: 42, first_name: "Ann" }));
  await settle();
  expect(getStack()).toEqual(["Root"]);
  act(() => network.cut());
  await act(() => link);
  expect(root.flashMessage.getMessages()).toMatchObject([{ title: "linkToTelegram.messages.success" }]);
});

it("leads back from the choice of a base currency who stays with his own", async () => {
  const { getStack, page, reset, settle } = await openPhone("demo");
  reset("Root", "PromptBaseFiatSetting");
  await settle();
  const current = [...page.querySelectorAll<HTMLElement>("*")].findLast(
    ({ textContent }) => textContent === "US DollarUSD",
  );
  act(() => current?.click());
  await settle();
  expect(getStack()).toEqual(["Root"]);
});
