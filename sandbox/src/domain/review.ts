import type { Server } from "../Server";
import type { AccountState } from "../state";
import { sendAccountInfo } from "./events";

/** Ends the review of all that is on review. Personal data and one document make a verified user. */
export function endReview(server: Server, account: AccountState, status: "verified" | "failed"): void {
  for (const item of [...account.data, ...account.documents]) {
    if (item.status === "on_review") {
      item.status = status;
    }
  }
  const hasPerson = account.data.some((item) => item.type === "personal" && item.status === "verified");
  const hasDocument = account.documents.some((item) => item.status === "verified");
  account.flags.is_verified ||= hasPerson && hasDocument;
  sendAccountInfo(server, account, ["settings"]);
}
