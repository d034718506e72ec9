import { expect } from "vitest";
import { flow, inEachLayout } from "./harness";

const UPLOAD = "accounts.documents.upload";
const TOO_LARGE = 10_000_001;

const BUTTONS = {
  phone: {
    name: "pers_info_next_btn",
    address: "address_next_btn",
    passport: "passport_documents_btn",
    upload: "upload_files_btn",
    send: "send_documents_btn",
  },
  wide: {
    name: "verif_next_btn_personal_info",
    address: "verif_next_btn_address",
    passport: "documents_passport",
    upload: "documents_upload_btn",
    send: "send_btn_documents",
  },
};

inEachLayout(() => {
  flow(
    "a user proves who he is, from nothing to the end of the review",
    async ({ newUser, layout, server }) => {
      const { control } = server;
      const buttons = BUTTONS[layout];
      const countUploads = () => control.calls().filter(({ name }) => name === UPLOAD).length;
      const chooseFile = async (name: string, size?: number) => {
        if (layout === "phone") {
          await newUser.pressAt(buttons.upload);
        }
        await newUser.chooseFile(
          layout === "phone"
            ? "profileSettingsScreen.verification.choose.browse"
            : "profileSettingsScreen.verification.upload.submit",
          name,
          size,
        );
      };
      control.account({ account: "ada", patch: { settings: { verification_required: true } } });
      await newUser.returnAfter("minutes");
      await newUser.open("profile");
      if (layout === "phone") {
        await newUser.pressAt("verif_mobile_ident");
      }
      await newUser.pressAt("verif_name");
      await newUser.write("profileSettingsScreen.verificationPlaceholderFirst", "Ada");
      await newUser.write("profileSettingsScreen.verificationPlaceholderSecond", "Lovelace");
      await newUser.write("profileSettingsScreen.verification.personInfo.birthDateLabel", "19901210");
      await newUser.pressAt(buttons.name);
      await newUser.pressAt(buttons.address);
      await newUser.sees("profileSettingsScreen.verification.documents.topText");

      await newUser.pressAt(buttons.passport);
      await chooseFile("large.pdf", TOO_LARGE);
      await newUser.sees("validation.tooLargeFileSize");
      await chooseFile("notes.txt");
      await newUser.sees("profileSettingsScreen.verification.upload.errorformat");
      expect(countUploads()).toBe(0);

      const answer = control.hold(UPLOAD);
      await chooseFile("scan.pdf");
      await expect.poll(countUploads).toBe(1);
      answer();
      await newUser.sees("PDF");
      if (layout === "phone") {
        await newUser.pressAt(buttons.upload);
        await newUser.press("profileSettingsScreen.verification.choose.photo");
        await newUser.seesNoMore("profileSettingsScreen.verification.choose.title");
        await newUser.press("profileSettingsScreen.verification.choose.photo");
      } else {
        await chooseFile("photo.jpg");
      }
      await newUser.sees("JPG");
      await newUser.removeFile();
      if (layout === "phone") {
        await newUser.seesNoMore("PDF");
        await newUser.pressAt("next_files_btn");
      }
      await newUser.sees("profileSettingsScreen.verification.identityDocument.status.uploaded");
      await newUser.pressAt("checbox_document");
      await newUser.pressAt(buttons.send);
      await newUser.sees("profileSettingsScreen.verification.identityDocument.status.waiting");
      await newUser.pressAt(layout === "phone" ? "verif_upload_docs" : "verif_upload_documents");
      await newUser.sees(
        "profileSettingsScreen.verification.documents.topText",
        "profileSettingsScreen.verification.identityDocument.status.waiting",
      );
      control.review({ account: "ada", status: "verified" });
      await newUser.returnAfter("minutes");
      await newUser.open("profile");
      await newUser.sees("profileSettingsScreen.verification.verifiedStatus");
    },
  );
});
