import type { IsoTime, OpaqueId } from "./values";

export type AccountDataValue =
  /** `birthday` is formatted as "YYYY-MM-DD". */
  | { type: "personal"; data: { first_name: string; last_name: string; birthday?: string } }
  /** Each member of `data` can be "". `country` is the country's name in the user's language. */
  | { type: "address"; data: { country: string; city: string; street: string; index: string } };
export type AccountData = {
  id: OpaqueId;
  status: "created" | "on_review" | "verified" | "failed" | "deleted";
} & AccountDataValue;

/** The types of documents. The app shows them in the order in which the server lists them. */
export type DocumentType = "passport" | "id_card" | "utility_bill" | "other";

export interface AccountDocument {
  id: OpaqueId;
  type: DocumentType;
  status: "uploaded" | "on_review" | "verified" | "failed" | "deleted";
  /** At most three files. */
  files: { name: string; created_at: IsoTime }[];
}
