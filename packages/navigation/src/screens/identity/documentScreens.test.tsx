/*
 * Runs the phone's document screens against a simulated server, file picker and camera, and checks
 * the navigation stack, the visible text and the requests sent. Most tests start from openChoice,
 * which leaves the prompt for choosing a file open. They then hold, fail or cut the server's
 * answers to reach the moments between a request and its result, and call settle so that pending
 * work finishes before they check anything.
 */
import { provideDeviceFeatures } from "common";
import { act } from "react";
import { expect, it, vi } from "vitest";
import { renderPhoneLayout } from "../../testing/renderPhoneLayout";
import { simulateFilePicker } from "../../testing/simulateFilePicker";

const UPLOAD = "accounts.documents.upload";
const UPDATE = "accounts.documents.update";
const ADA = { first_name: "Ada", last_name: "Lovelace", birthday: "1990-12-10" };
/**
 * The stack below the prompt for choosing a file, and also what remains when the prompt closes
 * after an upload.
 */
const SCREENS = ["Root", "ListDocuments", "IdentityVerificationUploadDocument"];

/** Opens the prompt that lets the user add a file to their passport. */
async function openChoice() {
  const phone = await renderPhoneLayout();
  // The test keeps this object and can change its content or permissions later, before the picker
  // is used.
  const chosen = simulateFilePicker({
    uri: "file:1",
    name: "scan.pdf",
    mimeType: "application/pdf",
    size: 3,
  });
  const { server, settle, press, reset, click } = phone;
  // Starts from the list of documents, so the two clicks below build the rest of the stack as a
  // user would.
  reset("Root", "ListDocuments");
  await settle();
  await click("passport_documents_btn");
  await click("upload_files_btn");
  return {
    ...phone,
    chosen,
    // Waits until the work has settled. A test that needs the moment before that presses the
    // button itself.
    async choose() {
      press("Browse files");
      await settle();
    },
    // Counts failed uploads too, since it counts the calls that reached the server.
    countUploads: () => server.calls(UPLOAD).length,
  };
}

type Phone = Awaited<ReturnType<typeof openChoice>>;

it.each([
  ["types", "accounts.documents.types"],
  ["status", "accounts.documents.get.list"],
] as const)("shows the documents even if the first request for their %s fails", async (_title, method) => {
  const { server, settle, tick, reset, page } = await renderPhoneLayout();
  server.failNext(method);
  reset("ListDocuments");
  await settle();
  const passport = "[data-testid=passport_documents_btn]";
  // The failed request leaves the list without its rows, which proves that the later success comes
  // from another attempt.
  expect(page.querySelector(passport)).toBeNull();
  // Moves the clock forward by five seconds, so that the request is repeated.
  await act(() => tick(5000));
  await settle();
  expect(page.querySelector(passport)).not.toBeNull();
});

it("shows the personal data even if the app doesn't know its review status", async () => {
  const { server, show, sees } = await renderPhoneLayout("empty");
  server.account({ account: "empty", patch: { settings: { verification_required: true } } });
  // The status "queued" is not among the values of AccountDataStatus, so it stands for one that
  // the app doesn't know.
  const record = { id: 1, type: "personal", status: "queued", data: ADA };
  server.fault({ target: "accounts.data.get.list", kind: "answer", answer: { items: [record] } });
  await show("ListPersonalData");
  expect(sees("Ada Lovelace")).toBe(true);
});

it("uploads only one file at a time, and shows an error if the upload fails", async () => {
  const { root, server, press, settle, getStack, countUploads, sees } = await openChoice();
  // The first attempt must fail with one message and leave the prompt open, so the user can try
  // again there.
  server.failNext(UPLOAD);
  press("Browse files");
  await settle();
  expect(root.flashMessage.getMessages().map(({ variant }) => variant)).toEqual(["danger"]);
  expect(getStack()).toEqual([...SCREENS, "PromptToChooseIdentityFile"]);

  // Keeps the second upload unfinished while the other buttons are pressed.
  const answer = server.hold(UPLOAD);
  press("Photo library");
  press("Browse files");
  await settle();
  press("Browse files");
  await settle();
  // One failed upload and one held upload. The other two presses must not have sent anything.
  expect(countUploads()).toBe(2);
  answer();
  await settle();
  expect([getStack(), sees("PDF")]).toEqual([SCREENS, true]);
});

it("shows an uploaded file even if the server's answer was lost, so that the user doesn't upload it again", async () => {
  const { server, network, connect, choose, settle, getStack, sees } = await openChoice();
  // The answer is never released. Cutting the connection loses it after the server has received
  // the file.
  server.hold(UPLOAD);
  await choose();
  await act(async () => network.cut());
  // After reconnecting, the file must appear and the prompt must close, although the upload never
  // got its answer.
  await act(connect);
  await settle();
  expect([getStack(), sees("PDF")]).toEqual([SCREENS, true]);
});

it("uploads a file that the user chose offline as soon as the connection is back", async () => {
  const { network, connect, choose, reset, settle, find, countUploads, sees } = await openChoice();
  act(() => network.disconnect());
  await choose();
  await settle(5000);
  // Rebuilds the screens without the prompt, to show that the waiting upload doesn't depend on the
  // screen that started it.
  reset(...SCREENS.map((name) => ({ name, params: { type: "passport" } })));
  await settle();
  // Nothing has been sent yet, but the upload button on the new screen is already busy.
  expect([countUploads(), find("upload_files_btn").ariaBusy]).toEqual([0, "true"]);
  await act(connect);
  await settle();
  // Exactly one upload, so reconnecting doesn't send the file twice.
  expect([countUploads(), sees("PDF")]).toEqual([1, true]);
});

it("doesn't send the documents for review while a file is still being uploaded", async () => {
  const { root, server, choose, click, reset, settle, getStack } = await openChoice();
  await root.tovrinWalletJsonRpcClient.call("accounts.data.create", { type: "personal", data: ADA });
  // Keeps the upload running while the user goes to the list and tries to send the documents.
  const answer = server.hold(UPLOAD);
  await choose();
  reset("ListDocuments");
  await settle();
  await click("checbox_document");
  await click("send_documents_btn");
  answer();
  await settle();
  // The first press has no effect: the screen stays the same and no message appears, even after
  // the upload has finished.
  expect([getStack()?.at(-1), root.flashMessage.getMessages()]).toEqual(["ListDocuments", []]);
  // The same button works now that no upload is running.
  await click("send_documents_btn");
  expect(getStack()?.at(-1)).toBe("ListPersonalData");
});

it.each([
  ["an empty file", "", "Upload only png"],
  ["a file of unknown size that is too large", "A".repeat(13_333_340), "File size should not exceed"],
])("rejects %s, and shows the reason until the user adds another file", async (_title, content, reason) => {
  const { chosen, choose, click, getStack, countUploads, sees } = await openChoice();
  // Changed after the prompt has opened, since the content is needed only when the file is chosen.
  chosen.content = content;
  await choose();
  // The prompt closes and the reason appears on the document's screen. Zero uploads show that the
  // file is rejected before any request.
  expect([getStack(), sees(reason), countUploads()]).toEqual([SCREENS, true, 0]);
  // Opening the prompt again is enough to remove the reason.
  await click("upload_files_btn");
  expect(sees(reason)).toBe(false);
});

it("closes the file prompt even if a link opens another screen at the same moment", async () => {
  const { press, show, getStack } = await openChoice();
  // There is no settle after this press, so closing and opening the other screen overlap.
  press("Close");
  await show("PromptResidentialAddress");
  expect(getStack()).toEqual([...SCREENS, "PromptResidentialAddress"]);
});

// Each row names the situation, the method whose answer is held back, and the steps that lead to
// the pending request.
it.each<[string, method: string, start: (phone: Phone) => Promise<void>]>([
  ["a file is being uploaded", UPLOAD, async ({ choose }) => choose()],
  [
    "the documents are being sent for review",
    UPDATE,
    async ({ choose, reset, settle, click }) => {
      await choose();
      reset("ListDocuments");
      await settle();
      await click("checbox_document");
      await click("send_documents_btn");
    },
  ],
  [
    "the server rejects the deletion of a file",
    UPDATE,
    async ({ server, choose, press, settle }) => {
      await choose();
      press("Delete: 15 January 2025, 12:00");
      await settle();
      // Set just before the deletion, because sooner it could hit another update.
      server.failNext(UPDATE);
      press("Delete");
      await settle();
    },
  ],
])("stays on a screen that the user opens while %s", async (_title, method, start) => {
  const phone = await openChoice();
  const { root, server, settle, show, getStack } = phone;
  await root.tovrinWalletJsonRpcClient.call("accounts.data.create", { type: "personal", data: ADA });
  // Held before start runs, so the request is still pending when the user opens the other screen.
  const answer = server.hold(method);
  await start(phone);
  await show("PromptResidentialAddress");
  const stack = getStack();
  expect(stack?.at(-1)).toBe("PromptResidentialAddress");
  answer();
  await settle();
  // A finished upload may remove its own prompt from beneath the open screen. Nothing else in the
  // stack may change.
  expect(getStack()).toEqual(stack?.filter((name) => name !== "PromptToChooseIdentityFile"));
});

it("offers to open the phone's settings if the user has permanently denied access to photos", async () => {
  const { chosen, press, settle, getStack } = await openChoice();
  // A denial that allows asking again leaves the prompt open, so the user can press the button
  // once more.
  chosen.photoPermission = { status: "denied", canAskAgain: true };
  press("Photo library");
  await settle();
  expect(getStack()).toEqual([...SCREENS, "PromptToChooseIdentityFile"]);
  // Once asking is no longer possible, the permission screen takes the place of the prompt.
  chosen.photoPermission = { status: "denied", canAskAgain: false };
  press("Photo library");
  await settle();
  expect(getStack()).toEqual([...SCREENS, "PromptDocumentPermission"]);

  const openSettings = vi.fn();
  // Replaces the device's function with a spy, so the test can count the calls.
  provideDeviceFeatures({ openSettings });
  press("To phone settings");
  await settle();
  // Going to the settings also closes the permission screen.
  expect(getStack()).toEqual(SCREENS);
  expect(openSettings).toHaveBeenCalledOnce();
});

it("lets the user allow access to the camera after they have denied it", async () => {
  const { device, press, settle, getStack, sees } = await openChoice();
  device.cameraPermission = { status: "denied", canAskAgain: true };
  press("Take a photo");
  await settle();
  // The camera screen opens in place of the prompt even without permission, and explains there
  // what is missing.
  expect([getStack(), sees("No access to the camera")]).toEqual([[...SCREENS, "ShowDocumentCamera"], true]);
  // Changes what the device will answer. The screen learns of it when the user presses the button
  // and the permission is requested again.
  device.cameraPermission = { status: "granted", canAskAgain: true };
  press("Allow");
  await settle();
  expect(sees("No access to the camera")).toBe(false);
});
