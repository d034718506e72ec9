import type { Either } from "common";

/** The share sheet of the system. A sheet closed without a choice is a success. */
export interface Sharing {
  shareFile(fileName: string, content: string): Promise<Either>;
  /** Never rejects. */
  shareMessage(message: string): Promise<void>;
}
