import type { Id, IsoTime } from "./values";

export type AccountDataValue =
  | { type: "personal"; data: { first_name: string; last_name: string; birthday?: string } } // "YYYY-MM-DD"
  | { type: "address"; data: { country: string; city: string; street: string; index: string } }; // each may be ""; country = name in the user's language
export type AccountData = {
  id: Id;
  status: "created" | "on_review" | "verified" | "failed" | "deleted";
} & AccountDataValue;
export type DocumentType = "passport" | "id_card" | "utility_bill" | "other"; // display order
export interface AccountDocument {
  id: Id;
  type: DocumentType;
  status: "uploaded" | "on_review" | "verified" | "failed" | "deleted";
  files: { name: string; created_at: IsoTime }[]; // at most 3; the extension of `name` is shown
}
