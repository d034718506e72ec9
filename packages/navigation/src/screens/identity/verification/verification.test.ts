/*
 * Takes the verification state through the whole path of a new user against a test server, then
 * checks how the user's flags and the two data statuses combine into one progress value. The first
 * test is a single sequence in which later steps rely on the records left by earlier ones. Its
 * calls to `sent` return the changes since the previous call, so they also separate the phases.
 */
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import {
  AccountDataRequestHelperImpl,
  AccountVerificationProgress,
  getVerificationProgress,
} from "../accountData";
import { AccountVerificationBindingState } from ".";

const ANN = { first_name: "Ann", last_name: "Lee", birthday: "1990-01-01" };
const NOWHERE = { country: "", city: "", street: "", index: "" };
const BASEL = { ...NOWHERE, city: "Basel" };

async function start() {
  const app = await createTestRoot();
  await app.signIn("Ann");
  const { root, server } = app;
  const state = new AccountVerificationBindingState(root, new AccountDataRequestHelperImpl(root));
  /** How many server calls `sent` has already seen, so that it only returns newer changes. */
  let seen = 0;
  // Keeps names that begin with `accounts.d` and contain no later `.get`: "accounts.data.create"
  // is returned, "accounts.data.get.list" is not. `seen` advances by the unfiltered number of
  // calls, since it is an index into the full list.
  const sent = () => {
    const calls = server.calls().slice(seen);
    seen += calls.length;
    return calls.filter(({ name }) => /^accounts\.d(?!.*\.get)/.test(name)).map(({ name }) => name);
  };
  await state.refresh();
  // Discards the calls made by signing in and by the first refresh.
  sent();
  return { ...app, state, sent };
}

it("lets a new user complete the identity verification without sending anything twice", async () => {
  const { root, server, state, sent } = await start();
  const messages = () => root.flashMessage.getMessages().map(({ title }) => title);
  expect([state.isLoaded, state.personalData, state.documentTypes.length]).toEqual([true, undefined, 4]);

  // `toEqual` ignores undefined properties, so this matches a refusal that carries no
  // `ErrorObject`.
  expect(await state.sendToReview()).toEqual({ success: false });
  expect(await state.saveAddressData(NOWHERE)).toEqual({ success: true });
  expect(sent()).toEqual([]);
  // The first save stores the returned record, whose id turns the second save into an update.
  await state.savePersonalData({ ...ANN, first_name: "An" });
  await state.savePersonalData(ANN);
  expect(sent()).toEqual(["accounts.data.create", "accounts.data.update"]);
  expect(state.personalData?.data).toEqual(ANN);
  expect(await state.sendToReview()).toEqual({ success: false });
  expect(messages()).toEqual(["validationError.enterName", "validationError.uploadDocument"]);

  // Once an address exists, clearing it has to reach the server, unlike the empty address above
  // that was never sent.
  await state.saveAddressData(BASEL);
  await state.saveAddressData(NOWHERE);
  expect(state.addressData?.data).toEqual(NOWHERE);
  await state.uploadFile("AAAA", "passport", "1.jpg");
  await state.uploadFile("AAAA", "passport", "2.jpg");
  await state.deleteFile(state.documents[0]?.id ?? "", "1.jpg");
  expect(state.documents[0]?.files.map(({ name }) => name)).toEqual(["2.jpg"]);

  sent();
  // The failure hits the personal data, which is sent first; the address in the same round still
  // goes on review.
  server.failNext("accounts.data.update");
  expect(await state.sendToReview()).toMatchObject({ success: false, left: {} });
  expect([state.personalData?.status, state.addressData?.status]).toEqual(["created", "on_review"]);
  expect(await state.sendToReview()).toEqual({ success: true });
  expect(await state.sendToReview()).toEqual({ success: true });
  expect([state.personalData?.status, state.documents[0]?.status]).toEqual(["on_review", "on_review"]);
  // Two data records and the document in the first round, then the personal data once more. The
  // third round finds nothing left to send.
  expect(sent()).toHaveLength(4);

  // The review changes the status on the server only. While the list can't be loaded, the state
  // keeps the earlier status, and the next refresh picks up the new one.
  server.review({ account: "Ann", status: "failed" });
  server.failNext("accounts.data.get.list");
  await state.refresh();
  expect(state.personalData?.status).toBe("on_review");
  await state.refresh();
  expect([state.personalData?.status, state.addressData?.status]).toEqual(["failed", "failed"]);
});

// A verified user needs no data at all. An address that was never entered doesn't prevent
// `OnReview`, but a failed one does.
it.each([
  [{ isVerified: true, isVerificationRequired: true }, undefined, undefined, "Verified"],
  [{ isVerified: false, isVerificationRequired: false }, "created", undefined, "NotRequired"],
  [{ isVerified: false, isVerificationRequired: true }, undefined, undefined, "Required"],
  [{ isVerified: false, isVerificationRequired: true }, "verified", "on_review", "Required"],
  [{ isVerified: false, isVerificationRequired: true }, "on_review", "failed", "Required"],
  [{ isVerified: false, isVerificationRequired: true }, "on_review", undefined, "OnReview"],
] as const)(
  "returns the verification progress for %o (personal data: %s, address: %s)",
  (user, person, address, expected) => {
    const progress = getVerificationProgress(
      user,
      person && { status: person },
      address && { status: address },
    );
    expect(AccountVerificationProgress[progress]).toBe(expected);
  },
);
