import type { Server } from "../Server";
import type { AccountState } from "../state";
import { sendAccountInfo } from "./events";

/**
 * Ends all pending reviews with this result. Marks the user as verified if their personal data and a document have
 * passed.
 */
export function endPendingReviews(
  server: Server,
  account: AccountState,
  status: "verified" | "failed",
): void {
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
