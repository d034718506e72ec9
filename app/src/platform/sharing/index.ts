/*
 * Shares text files and messages through the system's share dialogs.
 */
import { type Either, wrap } from "common";
import type { Sharing } from "core";
import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import { Share } from "react-native";

export class SharingImpl implements Sharing {
  // biome-ignore lint/complexity/noUselessConstructor: all services are created with the root.
  constructor(_root: unknown) {}

  shareFile(fileName: string, content: string): Promise<Either> {
    return wrap(async () => {
      // `shareAsync` takes the URI of a file rather than its content, so the text is first written
      // to the cache directory under the given name.
      const file = new File(Paths.cache, fileName);
      file.write(content);
      await shareAsync(file.uri);
    });
  }

  readonly shareMessage = async (message: string): Promise<void> => {
    await wrap(() => Share.share({ message }, { dialogTitle: "Share this" }));
  };
}
