/*
 * Opens the screens for allowed and blocked IP addresses in a rendered app with a test server, and
 * checks the navigation stack, the visible texts and the requests that change the lists. The phone
 * tests start with openIpLists, which stores the given entries through the app's own client and
 * then remembers how many calls the server has seen. The tests then press and type as a user
 * would, and call settle so that pending work is done before they check the result. Held, failed
 * and lost answers stand for a slow or broken connection.
 */
import { IpType } from "api";
import { unwrap } from "common";
import { typeInto } from "common/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";
import { renderWideLayout } from "../../../testing/renderWideLayout";

const { Allowed, Blocked } = IpType;
const OWN_IP = "127.0.0.1";

async function openIpLists(...entries: { ip: string; name: string; type: IpType }[]) {
  const phone = await renderPhoneLayout("demo");
  const { root, server, settle, page } = phone;
  for (const entry of entries) {
    const added = root.tovrinWalletJsonRpcClient.call("accounts.ip_settings.add", entry);
    await settle();
    await unwrap(added);
  }
  // Counted after the entries are stored, so that getChanges leaves out the calls that set up the
  // test.
  const count = server.calls().length;
  return {
    ...phone,
    /** Types into the last two fields of the page, which belong to the topmost screen. */
    async write(...texts: string[]) {
      // The index counts from the second to last field. One text therefore changes just the first
      // field of the form: write("Home") sets the name and keeps the address typed before.
      for (const [index, text] of texts.entries()) {
        typeInto([...page.querySelectorAll("input")].slice(-2)[index], text);
      }
      await settle();
    },
    // The pattern skips methods that start with "get", because loading the lists changes nothing.
    // The prefix is cut off, so "accounts.ip_settings.add" is reported as "add".
    getChanges: () =>
      server
        .calls()
        .slice(count)
        .filter(({ name }) => /^accounts\.ip_settings\.(?!get)/.test(name))
        .map(({ name, params }) => [name.replace("accounts.ip_settings.", ""), params]),
  };
}

it("adds, changes and deletes an address only once, even if the user presses the button twice", async () => {
  const { server, network, show, press, pressBack, settle, click, write, sees, getChanges, getStack } =
    await openIpLists();
  const pressTwice = async (text: string) => {
    // Both presses share one act, so React doesn't render between them. The second press meets the
    // button as it was before the first, and a button that is merely disabled on the next render
    // wouldn't stop it.
    act(() => {
      press(text);
      press(text);
    });
    await settle();
  };
  await show("ListAllowedIp");
  press("Add");
  await settle();
  // The space after the address must not reach the server, as the expected "add" request below
  // shows. A name, in contrast, is sent as typed: "Office " keeps its space.
  await write("", `${OWN_IP} `);
  await pressTwice("Add");
  expect([sees("cannot be empty"), getChanges()]).toEqual([true, []]);
  await write("Home");
  expect(sees("cannot be empty")).toBe(false);
  await pressTwice("Add");
  expect([getStack(), sees(OWN_IP)]).toEqual([["Root", "ListAllowedIp"], true]);

  await click("1-ip-item");
  await write("Office ");
  await pressTwice("Save");
  expect([getStack(), sees("Office")]).toEqual([["Root", "ListAllowedIp"], true]);

  await click("1-ip-item");
  press("Delete");
  await settle();
  expect(sees(`Delete ${OWN_IP} from the Allowed IPs list?`)).toBe(true);
  const answer = server.hold("accounts.ip_settings.delete");
  press("Yes");
  await settle();
  // The order matters. The server already has the request when the connection is cut, so releasing
  // the answer afterwards loses it, and the prompt stays open for another try.
  network.cut();
  answer();
  await settle();
  await pressTwice("Yes");
  // The first request has deleted the address, although its answer was lost.
  expect(getStack()?.at(-1)).toBe("PromptToDeleteIp");
  press("Cancel");
  await settle();
  pressBack();
  await settle();
  expect([getStack(), sees("You have no Allowed IPs.")]).toEqual([["Root", "ListAllowedIp"], true]);

  // The server chooses the id, so the test accepts any string. Of the two deletions below, one is
  // the request whose answer was lost, and the other comes from the double press that followed.
  const id = expect.any(String);
  expect(getChanges()).toEqual([
    ["add", { ip: OWN_IP, name: "Home", type: Allowed }],
    ["update", { id, ip: OWN_IP, name: "Office ", type: Allowed }],
    ["delete", { id }],
    ["delete", { id }],
  ]);
});

it("closes the prompt about clearing the allowed addresses if clearing fails or another screen opens", async () => {
  const own = { ip: OWN_IP, name: "Home", type: Allowed };
  const { root, server, show, press, pressBack, settle, tick, sees, getStack } = await openIpLists(own);
  await show("ListBlockedIp");
  // The text about the disabled list shows as long as there is an allowed address. The rest of the
  // test uses it to tell whether clearing has worked.
  expect([sees("list is now disabled"), sees("You have no Blocked IPs.")]).toEqual([true, true]);
  const clear = async () => {
    press("Clean Allowed IPs");
    await settle();
    press("Yes");
    await settle();
  };
  server.failNext("accounts.ip_settings.clear");
  await clear();
  expect(getStack()).toEqual(["Root", "ListBlockedIp"]);
  expect(root.flashMessage.getMessages()).toMatchObject([{ variant: "danger" }]);
  // The user opens another screen before the app knows whether a code is needed.
  const answer = server.hold("accounts.totp.settings.get");
  await clear();
  await show("ListMenuCategories");
  await act(() => tick(2000));
  expect(document.querySelector("[aria-modal] [role=progressbar]")).toBeNull();
  // The answer arrives after the user has left the prompt. It must not clear the list any more, so
  // the blocked list still says that it is disabled.
  answer();
  pressBack();
  await settle();
  expect([getStack(), sees("list is now disabled")]).toEqual([["Root", "ListBlockedIp"], true]);
  await clear();
  expect([getStack(), sees("list is now disabled")]).toEqual([["Root", "ListBlockedIp"], false]);
});

it("returns from the address form to the list that the address belongs to, even if a link has opened the form", async () => {
  const { reset, press, settle, write, getStack } = await openIpLists();
  reset({ name: "PromptAddIp", params: { type: Blocked } });
  await settle();
  await write("Café", "10.0.0.1");
  press("Add");
  await settle();
  expect(getStack()).toEqual(["Root", "ListSecuritySettings", "ListBlockedIp"]);
  // Here the user leaves without saving. The form still leads to the list of its own type, but
  // without the screens that lay below the list after saving.
  reset({ name: "PromptAddIp", params: { type: Allowed } });
  await settle();
  press("Go back");
  await settle();
  expect(getStack()).toEqual(["ListAllowedIp"]);
});

it("still shows the list when the user returns from the form in a wide window, even if the server doesn't answer", async () => {
  const { root, server, navigate, click, finish, settle, sees, pressBack } = await renderWideLayout("demo");
  const entry = { ip: OWN_IP, name: "Home", type: Allowed };
  await act(() => finish(unwrap(root.tovrinWalletJsonRpcClient.call("accounts.ip_settings.add", entry))));
  navigate("ListSecuritySettings");
  await settle();
  await click("allow-ip-btn");
  await click("add-ip-btn");
  expect(sees(OWN_IP)).toBe(false);
  // With this answer held back, the address can appear after going back only if the app has kept
  // the list it loaded earlier.
  server.hold("accounts.ip_settings.get");
  pressBack();
  await settle();
  expect(sees(OWN_IP)).toBe(true);
});
