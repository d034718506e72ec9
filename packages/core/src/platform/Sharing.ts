import type { Either } from "common";

/** The system's share sheet. Closing it without a choice is a success, too. */
export interface Sharing {
  shareFile(fileName: string, content: string): Promise<Either>;
  /** Never rejects. */
  shareMessage(message: string): Promise<void>;
}
