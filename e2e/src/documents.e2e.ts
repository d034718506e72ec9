/*
 * Follows identity documents from refused files through upload, rejection and a second submission
 * to approval. The user acts in the app, while `control` plays the reviewer on the server and
 * counts the upload calls. Both layouts share one sequence, with extra steps where the phone needs
 * them.
 */
import { signIn } from "sandbox/src/testing";
import { expect } from "vitest";
import { flow, runInEachLayout } from "./harness";

const ADA = { first_name: "Ada", last_name: "Lovelace", birthday: "1990-12-10" };
const UPLOAD = "accounts.documents.upload";
/**
 * One more than ten million, to land just over a round limit.
 */
const TOO_LARGE = 10_000_001;
const ON_REVIEW = "profileSettingsScreen.verification.identityDocument.status.waiting";

/**
 * The same four controls go by different names in each layout. The phone's `file` is an option
 * that appears after another press, which `chooseFile` takes care of.
 */
const BUTTONS = {
  phone: {
    documents: "verif_upload_docs",
    passport: "passport_documents_btn",
    file: "profileSettingsScreen.verification.choose.browse",
    send: "send_documents_btn",
  },
  wide: {
    documents: "verif_upload_documents",
    passport: "documents_passport",
    file: "profileSettingsScreen.verification.upload.submit",
    send: "send_btn_documents",
  },
};

runInEachLayout(() => {
  flow(
    "the user can send identity documents again after a rejection",
    async ({ newUser, layout, server }) => {
      const { control } = server;
      const isPhone = layout === "phone";
      const buttons = BUTTONS[layout];
      const countUploads = () => control.calls(UPLOAD).length;
      const chooseFile = async (name: string, size?: number) => {
        if (isPhone) {
          await newUser.press("profileSettingsScreen.verification.upload.submit");
        }
        await newUser.chooseFile(buttons.file, name, size);
      };
      // Serves both submissions. It waits for the review status, so that a verdict given
      // afterwards finds the documents already sent.
      const send = async () => {
        await newUser.pressAt("checbox_document");
        await newUser.pressAt(buttons.send);
        await newUser.sees(ON_REVIEW);
      };
      control.account({ account: "ada", patch: { settings: { verification_required: true } } });
      const session = await signIn(server, "ada");
      // Enters the personal data through a separate session, so that the test can begin at the
      // documents.
      await session.call("accounts.data.create", { type: "personal", data: ADA });
      await newUser.returnAfter("minutes", "/docs");
      await newUser.pressAt(buttons.passport);
      await chooseFile("large.pdf", TOO_LARGE);
      await newUser.sees("validation.tooLargeFileSize");
      await chooseFile("notes.txt");
      await newUser.sees("profileSettingsScreen.verification.upload.errorformat");
      // Both refused files must be stopped in the app. This has to be checked before the first
      // valid file, which may raise the count.
      expect(countUploads()).toBe(0);

      await chooseFile("scan.pdf");
      await newUser.sees("PDF");
      if (isPhone) {
        await newUser.press("profileSettingsScreen.verification.upload.submit");
        await newUser.press("profileSettingsScreen.verification.choose.photo");
        // The same label is pressed twice. Waiting for it to vanish keeps the second press from
        // hitting the element of the first.
        await newUser.seesNoMore("profileSettingsScreen.verification.choose.photo");
        await newUser.press("profileSettingsScreen.verification.choose.photo");
      } else {
        await chooseFile("photo.jpg");
      }
      await newUser.sees("JPG");
      await newUser.removeFile();
      if (isPhone) {
        // Two files were added, and on the phone the PDF must be the one that is gone.
        await newUser.seesNoMore("PDF");
        await newUser.pressAt("next_files_btn");
      }
      await newUser.sees("profileSettingsScreen.verification.identityDocument.status.uploaded");

      await send();
      await newUser.followLink("com.tovrinwallet://profile");
      await newUser.sees(ON_REVIEW);
      control.review({ account: "ada", status: "failed" });
      control.disconnect();
      // The user does nothing between the verdict and this check, so the app has to drop the old
      // status by itself after losing its connection.
      await newUser.seesNoMore(ON_REVIEW);
      if (isPhone) {
        await newUser.press("profileSettingsScreen.verification.verifiedStatusRequired");
      }
      await newUser.pressAt(buttons.documents);
      await send();
      control.review({ account: "ada", status: "verified" });
      await newUser.followLink("com.tovrinwallet://profile");
      await newUser.sees("profileSettingsScreen.verification.verifiedStatus");
    },
  );
});
