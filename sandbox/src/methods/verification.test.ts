/*
 * Follows personal data and documents through upload, submission, review and deletion. The client
 * plays the user, while sandbox.control.review supplies the reviewer's decision. The tests also
 * fix how files are named and the exact limits on their number and size.
 */
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { signIn } from "../testing";

/**
 * These few bytes are enough for an upload without a filename to be named with the "png"
 * extension.
 */
const PNG = Buffer.from("89504e470d0a1a0a", "hex").toString("base64");
const PERSON = { type: "personal" as const, data: { first_name: "Ann", last_name: "Lee" } };

it("verifies a user once their personal data and a document have passed the review", async () => {
  const sandbox = createSandbox();
  const client = await signIn(sandbox);
  const { id } = await client.call("accounts.data.create", PERSON);
  // Creating the same type of data again reuses the record, so the id stays the same.
  expect((await client.call("accounts.data.create", PERSON)).id).toBe(id);
  const upload = (filename?: string) =>
    client.call("accounts.documents.upload", { filedata: PNG, document_type: "passport", filename });
  await upload();
  await upload("photo-1.png");
  const document = await upload("scan.pdf");
  // The unnamed upload became "photo-1.png". The second asked for that taken name and got the next
  // number.
  expect(document.files.map(({ name }) => name)).toEqual(["photo-1.png", "photo-2.png", "scan.pdf"]);
  // The document already holds three files, so a fourth is refused.
  await expect(upload()).rejects.toMatchObject({ code: -32602 });

  await client.call("accounts.data.update", { id, status: "on_review" });
  await client.call("accounts.documents.update", { id: document.id, status: "on_review" });
  await expect(upload()).rejects.toMatchObject({ code: -32602 });
  sandbox.control.review({ account: "user-1", status: "failed" });
  expect((await client.call("accounts.documents.get.list", {})).items[0]?.status).toBe("failed");
  // Data and documents that failed can be submitted again without being changed.
  await client.call("accounts.data.update", { id, status: "on_review" });
  await client.call("accounts.documents.update", { id: document.id, status: "on_review" });
  sandbox.control.review({ account: "user-1", status: "verified" });
  expect((await client.call("accounts.update", {})).settings.is_verified).toBe(true);
  // Saving data again, even with the same values, takes it from verified back to "created".
  expect((await client.call("accounts.data.update", { id, ...PERSON })).status).toBe("created");
});

it("renames an uploaded file if another file has the same name", async () => {
  const client = await signIn(createSandbox());
  const upload = () =>
    client.call("accounts.documents.upload", {
      filedata: PNG,
      document_type: "passport",
      filename: "photo-20250115120000123.jpg",
    });
  await upload();
  await upload();
  // The long number in this name is not counted up; a new suffix starting at 2 is added before the
  // extension.
  expect((await upload()).files.map(({ name }) => name)).toEqual([
    "photo-20250115120000123.jpg",
    "photo-20250115120000123-2.jpg",
    "photo-20250115120000123-3.jpg",
  ]);
});

it("deletes a document when the user deletes its last file", async () => {
  const client = await signIn(createSandbox());
  const upload = (size: number) =>
    client.call("accounts.documents.upload", {
      filedata: Buffer.alloc(size).toString("base64"),
      document_type: "other",
      filename: "a.jpg",
    });
  // Exactly 10,000,000 bytes is accepted and one byte more is refused.
  const { id } = await upload(10_000_000);
  await expect(upload(10_000_001)).rejects.toMatchObject({ code: -32602 });
  expect(await client.call("accounts.documents.update", { id, delete_files: ["a.jpg"] })).toMatchObject({
    status: "deleted",
    files: [],
  });
  // The update reported "deleted", but the list no longer contains the document.
  expect((await client.call("accounts.documents.get.list", {})).items).toEqual([]);
});
