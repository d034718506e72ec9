import type { Either } from "common";

/** The system's share sheet. */
export interface Sharing {
  shareFile(fileName: string, content: string): Promise<Either>;
  /** Never rejects. */
  shareMessage(message: string): Promise<void>;
}
