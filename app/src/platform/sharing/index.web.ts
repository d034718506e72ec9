/*
 * Replaces the phone's share dialogs in browsers: a file is saved as plain text, and a message is
 * shown in a dialog that only has a "Close" button.
 */
import { type Either, wrap } from "common";
import type { Sharing } from "core";
import { showDialog } from "../browser/showDialog";
import { files } from "../files";

export class SharingImpl implements Sharing {
  // biome-ignore lint/complexity/noUselessConstructor: all services are created with the root.
  constructor(_root: unknown) {}

  shareFile(fileName: string, content: string): Promise<Either> {
    return wrap(() => files.save(content, fileName, "text/plain"));
  }

  readonly shareMessage = async (message: string): Promise<void> => {
    await showDialog("Share this", message, ["Close"]);
  };
}
