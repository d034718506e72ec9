/*
 * Runs the document manager with its store and request helper against a test server. The first
 * test takes a user's documents through upload, deletion and review, and each step builds on the
 * files and statuses that the previous one left. The second checks what becomes of an upload that
 * is still waiting for a connection at sign-out.
 */
import { CANCELLATION_ERROR } from "common";
import { expect, it } from "vitest";
import { createTestRoot } from "../testing";
import { fileCanBeUploadedForDocument } from ".";

it("updates the list of documents after every upload, deletion and submission for review", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("Ann");
  const manager = root.accountDocumentManager;
  await expect(manager.sendDocumentsToReview()).rejects.toThrow(
    "sendDocumentsToReview called before documents loaded",
  );
  await manager.uploadFile("AAAA", "passport", "early.jpg");
  // The upload succeeded, but the store ignores single documents until a list is loaded.
  expect(manager.getAll()).toBeUndefined();
  await manager.refresh();
  expect(manager.getByType("passport")?.files.map(({ name }) => name)).toEqual(["early.jpg"]);

  for (const name of ["2.jpg", "3.jpg"]) {
    await manager.uploadFile("AAAA", "passport", name);
  }
  const bill = await manager.uploadFile("AAAA", "utility_bill", "bill.pdf");
  const passport = manager.getByType("passport");
  // The passport now has early.jpg, 2.jpg and 3.jpg, which reaches the limit of three files.
  expect(passport && fileCanBeUploadedForDocument(passport)).toBe(false);
  expect(fileCanBeUploadedForDocument({ files: null })).toBe(true);
  await manager.deleteFiles(passport?.id ?? "", ["2.jpg"]);
  expect(manager.getById(passport?.id ?? "")?.files).toHaveLength(2);

  // Fails the first of the two updates, so the passport stays "uploaded" while the bill goes on
  // review. The manager then refreshes the list without waiting for it, hence the tick below.
  server.failNext("accounts.documents.update");
  expect(await manager.sendDocumentsToReview()).toMatchObject({ success: false });
  // Only the first document couldn't be sent.
  await tick(0);
  expect(manager.getAll()?.map(({ status }) => status)).toEqual(["uploaded", "on_review"]);
  expect(await manager.sendDocumentsToReview()).toMatchObject({ success: true });
  expect(manager.getAll()?.map(({ status }) => status)).toEqual(["on_review", "on_review"]);
  // Neither document is "uploaded" or "failed" any more, so no call is made and the result is an
  // empty list.
  expect(await manager.sendDocumentsToReview()).toEqual({ success: true, right: [] });

  if (bill.success) {
    root.accountDocumentStore.update({ ...bill.right, status: "deleted" });
  }
  expect(manager.getByType("utility_bill")).toBeUndefined();
});

it("cancels a pending upload when the user signs out, so that the next user doesn't get the file", async () => {
  const { root, server, network, signIn, connect } = await createTestRoot();
  await signIn("Ann");
  network.disconnect();
  const upload = root.accountDocumentManager.uploadFile("AAAA", "passport");
  await root.authClient.signOut({ local: true });
  expect(await upload).toMatchObject({ left: { kind: CANCELLATION_ERROR } });
  network.connect();
  await signIn("Ben");
  await connect();
  expect(server.calls("accounts.documents.upload")).toEqual([]);
});
