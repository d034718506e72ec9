/*
 * Checks until when leaving the prompt still saves the account. Each case holds back the server's
 * answer to one call, presses the delete button, lets the user do something meanwhile and then
 * releases the answer. The outcome is read from the calls the server got, the route and the
 * messages.
 */
import { WELCOME } from "core";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { NavigationRoot } from "../../..";
import { renderAndSettle } from "../../../testing/renderAndSettle";

/**
 * Follows the two links one after the other and settles in between, so that the prompt is opened
 * from the profile.
 */
async function openPrompt(width: number) {
  const app = await createTestRoot();
  app.resize(width);
  await app.signIn("empty");
  const rendered = await renderAndSettle(app, <NavigationRoot />);
  for (const link of ["profile", "accountDeletion"]) {
    act(() => app.openLink(`com.tovrinwallet://${link}`));
    await rendered.settle();
  }
  return rendered;
}

type Phone = Awaited<ReturnType<typeof openPrompt>>;

const cancel = (phone: Phone) => phone.click("approve-remove-cancel");

/** Closes the prompt, but doesn't wait until it has slid away. */
const closePrompt = async ({ press }: Phone) => press("Close");

/**
 * Comes back before the answer is released, so returning to the app's earlier screen must not
 * revive the deletion.
 */
const visitAnotherScreen = async ({ openLink, pressBack, settle }: Phone) => {
  act(() => openLink("com.tovrinwallet://limits"));
  await settle();
  pressBack();
  await settle();
};

/**
 * Holding the question stops the flow before the deletion is sent; holding the deletion stops it
 * afterwards.
 */
const QUESTION = "accounts.totp.settings.get";
const DELETION = "accounts.delete";

it.each(
  [400, 1280].flatMap((width) => [
    [
      "keeps the account if the user closes the prompt before the deletion is sent",
      width,
      QUESTION,
      closePrompt,
      false,
    ] as const,
    [
      "keeps the account if the user cancels before the deletion is sent",
      width,
      QUESTION,
      cancel,
      false,
    ] as const,
    [
      "keeps the account if the user opens another screen before the deletion is sent",
      width,
      QUESTION,
      visitAnotherScreen,
      false,
    ] as const,
    [
      "deletes the account if the user cancels after the deletion has been sent",
      width,
      DELETION,
      cancel,
      true,
    ] as const,
  ]),
)("%s (width of the window: %i)", async (_, width, call, meanwhile, isDeleted) => {
  const phone = await openPrompt(width);
  const { root, server, click, settle } = phone;
  // Has to come before the click, or the answer could arrive before the user's next step.
  const answer = server.hold(call);
  await click("approve-remove-btn");
  await meanwhile(phone);
  answer();
  // Leaves enough time for a deletion that comes late to show up in the checks below.
  await settle(5000);
  expect(server.calls(DELETION)).toHaveLength(isDeleted ? 1 : 0);
  expect(root.authNavigationHelper.route?.kind).toBe(isDeleted ? WELCOME : undefined);
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(
    isDeleted ? ["deleteAccount.success"] : [],
  );
});
