import type { Either } from "common";

/** The system's share sheet. Closing it without sharing anything also counts as a success. */
export interface Sharing {
  shareFile(fileName: string, content: string): Promise<Either>;
  /** Never rejects. */
  shareMessage(message: string): Promise<void>;
}
