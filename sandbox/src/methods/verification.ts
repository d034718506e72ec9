/*
 * Keeps a user's personal data, address and identity documents, and moves them towards review.
 * Handlers edit account.data and account.documents: saving data or uploading a file puts a record
 * in its initial status, and a separate update call submits it as "on_review". No handler here
 * sets "verified" or "failed"; they only react to those statuses. The account holds one data
 * record per type, and an upload adds to the existing document of its type.
 */
import type { AccountData, AccountDataValue, AccountDocument, DocumentType, OpaqueId } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { createUniqueTimestamp } from "../domain/accounts";
import { createUniqueFileName, detectFileExtension } from "../domain/files";
import type { AccountState, DocumentState } from "../state";
import type { Methods } from "./Method";
import { base64, emptyObject, text } from "./schemas";

const DOCUMENT_TYPES: DocumentType[] = ["passport", "id_card", "utility_bill", "other"];
const MAX_FILES = 3;
/**
 * Counts the decoded bytes of one file, not the length of its base64 text.
 */
const MAX_FILE_SIZE = 10_000_000;

const personal = {
  type: v.literal("personal"),
  data: v.object({
    first_name: text,
    last_name: text,
    birthday: v.optional(v.pipe(text, v.isoDate())),
  }),
};
const address = {
  type: v.literal("address"),
  data: v.object({ country: text, city: text, street: text, index: text }),
};
const id = { id: text };
/**
 * The only status a client may ask for is "on_review", so it can't declare itself verified.
 */
const review = v.object({ ...id, status: v.literal("on_review") });

function getData(account: AccountState, dataId: OpaqueId): AccountData {
  const found = account.data.find((candidate) => candidate.id === dataId);
  if (!found) {
    throw new ApiError("InvalidParams", `Unknown record ${dataId}`);
  }
  return found;
}

/** Saves new or changed data and marks it as not reviewed yet. */
function saveData(account: AccountState, dataId: OpaqueId, value: AccountDataValue): AccountData {
  const saved: AccountData = { id: dataId, status: "created", ...value };
  // Removes the old version by id and also any other record of the new type. For example, if
  // record A is personal and B is an address, saving A as an address removes both and leaves only
  // the new A.
  const others = account.data.filter((other) => other.id !== dataId && other.type !== value.type);
  account.data = [...others, saved];
  return saved;
}

/**
 * Builds new objects for the answer and leaves out the file size, which is kept only in the state.
 */
function documentRecord({ id, type, status, files }: DocumentState): AccountDocument {
  return { id, type, status, files: files.map(({ name, created_at }) => ({ name, created_at })) };
}

export const verificationMethods: Methods<
  | "accounts.data.get.list"
  | "accounts.data.create"
  | "accounts.data.update"
  | "accounts.documents.get.list"
  | "accounts.documents.upload"
  | "accounts.documents.update"
  | "accounts.documents.types"
> = {
  "accounts.data.get.list": {
    params: emptyObject,
    handle: ({ account }) => ({ items: account.data }),
  },

  "accounts.data.create": {
    params: v.variant("type", [v.object(personal), v.object(address)]),
    handle({ server, account }, value) {
      // Reusing the id makes a repeated create act as an update, so a client that holds the
      // earlier id can still use it.
      const existing = account.data.find(({ type }) => type === value.type);
      return saveData(account, existing?.id ?? server.random.id(), value);
    },
  },

  "accounts.data.update": {
    params: v.union([v.object({ ...id, ...personal }), v.object({ ...id, ...address }), review]),
    handle({ account }, params) {
      const data = getData(account, params.id);
      // Only the variants that carry new values have a type; the submit variant has just an id and
      // a status.
      if ("type" in params) {
        return saveData(account, data.id, params);
      }
      // Submitting again while on review, or after verification, changes nothing and returns the
      // record as it is.
      if (data.status === "created" || data.status === "failed") {
        data.status = "on_review";
      }
      return data;
    },
  },

  "accounts.documents.get.list": {
    params: emptyObject,
    handle: ({ account }) => ({ items: account.documents.map(documentRecord) }),
  },

  "accounts.documents.upload": {
    params: v.object({
      filedata: base64,
      document_type: v.picklist(DOCUMENT_TYPES),
      filename: v.optional(text),
    }),
    handle({ server, account }, { filedata, document_type, filename }) {
      // Gets the decoded size from the text without allocating a buffer for the file.
      const size = Buffer.byteLength(filedata, "base64");
      const existing = account.documents.find(({ type }) => type === document_type);
      // A new document stays outside the account until the checks below have passed, so a refused
      // first upload leaves no empty document behind.
      const document: DocumentState = existing ?? {
        id: server.random.id(),
        type: document_type,
        status: "uploaded",
        files: [],
      };
      // Files can't be added while a document is being reviewed or once it is verified.
      if (document.status === "on_review" || document.status === "verified") {
        throw new ApiError("InvalidParams", `The document is ${document.status}`);
      }
      // With two files a third still fits; with three the next is refused. A file of exactly
      // MAX_FILE_SIZE passes.
      if (document.files.length >= MAX_FILES || size > MAX_FILE_SIZE) {
        throw new ApiError("InvalidParams", "There are too many files, or this one is too large");
      }
      // Uses || so that an empty filename gets the default as well. Names must be unique within a
      // document because deletion finds files by name.
      const wanted = filename || `photo-1.${detectFileExtension(filedata)}`;
      const name = createUniqueFileName(
        wanted,
        document.files.map((file) => file.name),
      );
      document.files.push({ name, size, created_at: createUniqueTimestamp(server, account) });
      // Brings a failed document back to "uploaded" as soon as it gets another file, so it has to
      // be submitted again.
      document.status = "uploaded";
      // An existing document was changed in place and is already in the list; pushing it again
      // would duplicate it.
      if (!existing) {
        account.documents.push(document);
      }
      return documentRecord(document);
    },
  },

  "accounts.documents.update": {
    params: v.union([v.object({ ...id, delete_files: v.array(text) }), review]),
    handle({ account }, params) {
      const document = account.documents.find((candidate) => candidate.id === params.id);
      if (!document) {
        throw new ApiError("InvalidParams", `Unknown document ${params.id}`);
      }
      if ("delete_files" in params) {
        // Names that match no file are ignored without an error.
        document.files = document.files.filter(({ name }) => !params.delete_files.includes(name));
        if (document.files.length === 0) {
          // The status is set although the document leaves the list, because the answer below
          // still describes it to the client.
          document.status = "deleted";
          account.documents = account.documents.filter((other) => other !== document);
        }
      } else if (document.status === "uploaded" || document.status === "failed") {
        document.status = "on_review";
      }
      return documentRecord(document);
    },
  },

  "accounts.documents.types": {
    params: emptyObject,
    // The same list validates uploads, so every type offered here is accepted there.
    handle: () => ({ items: DOCUMENT_TYPES }),
  },
};
