/*
 * Runs signInWithGoogle against a test root whose Google functions are replaced per case, then
 * checks where the user ends up. Successful sign-ins must reach the PIN screen with the token
 * masked in the log. Failed ones must stay on the welcome screen, and only a network error may
 * show a message.
 */
import { ASK_PIN, WELCOME } from "core";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { signInWithGoogle } from "./signInWithGoogle";

async function start() {
  const app = await createTestRoot();
  await app.tick(0);
  app.root.debug.toggleLog();
  // Joins the records that exist at the time of the call, so call it after the sign-in.
  return { ...app, getLog: () => app.root.log.records.map(({ content }) => content.body).join("\n") };
}

it.each([true, false])(
  "signs in without logging the Google token (phone has Google services: %s)",
  async (has) => {
    // The function that shouldn't be used rejects, so choosing the wrong way to sign in fails the
    // test.
    const { root, device, getLog } = await start();
    const answer = async () => ({ type: "success", idToken: "demo" });
    const refuse = () => Promise.reject(new Error("Not on this phone"));
    device.google.hasPlayServices = async () => has;
    device.google.signIn = has ? answer : refuse;
    device.google.signInByBrowser = has ? refuse : answer;
    await signInWithGoogle(root);
    expect(root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
    expect(getLog()).toContain('Google -> {\n  "type": "success",\n  "idToken": "***"\n}');
    expect(getLog()).not.toContain('"demo"');
  },
);

const notice = {
  variant: "danger",
  title: "Chain_Validation_Faild_Title",
  text: expect.stringContaining("device time"),
  timeout: 15_000,
};

// The last column lists the expected messages. toMatchObject also compares the length of arrays,
// so an empty list means that no message may appear.
it.each([
  ["the user cancels", async () => ({ type: "cancelled" }), []],
  ["Google returns no token", async () => ({ type: "success" }), []],
  ["Google reports an error", () => Promise.reject(new Error("DEVELOPER_ERROR")), []],
  ["the phone is offline or its clock is wrong", () => Promise.reject(new Error("NETWORK_ERROR")), [notice]],
])("stays on the welcome screen if %s", async (_, signIn, messages) => {
  const { root, device, server } = await start();
  device.google.signIn = signIn;
  await signInWithGoogle(root);
  expect(root.authNavigationHelper.route).toEqual({ kind: WELCOME });
  expect(root.flashMessage.getMessages()).toMatchObject(messages);
  // Without a token, nothing may be sent to the server.
  expect(server.calls()).toEqual([]);
});
