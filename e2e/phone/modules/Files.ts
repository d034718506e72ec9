/*
 * Keeps the app's files as bytes in one in-memory map, keyed by URI, and builds the native modules
 * for files, downloads, sharing and pickers around it. Files enter the map through a download, a
 * copy, a picker or `save`, and other code then refers to them by URI alone. Content that leaves
 * the app is read from the map and sent to the browser page in base64. Calls that need the user
 * wait for the answer through the phone, so their promises stay open until then.
 */
import { randomUUID } from "node:crypto";
import { basename, extname } from "node:path";
import type { ChosenFile } from "../messages";
import type { Phone } from "../Phone";
import type { Members } from "./createModuleRegistry";
import { EXPO } from "./expoModules";

/**
 * `contentUri` swaps this prefix for `PROVIDER`, and `startActivity` swaps it back to find the
 * content. A URI with another prefix, such as one in `DOWNLOADS`, passes through both unchanged.
 */
const ROOT = "file:///data/";
const PROVIDER = "content://com.tovrinwallet.FileSystemFileProvider/";
/** The URI of the phone's download folder, which contains the user's own files. */
const DOWNLOADS = "content://com.android.externalstorage.documents/document/primary%3ADownload%2F";
/** What Expo returns for a permission that the user has granted. */
export const GRANTED = { status: "granted", granted: true, canAskAgain: true, expires: "never" };

/**
 * Simulates the app's files, which are lost when its process ends, and the native modules that exchange files with
 * other apps.
 */
export class Files {
  private readonly contents = new Map<string, Uint8Array>();
  readonly modules: Record<string, Members>;

  constructor(private readonly phone: Phone) {
    // The classes below have a `this` of their own, so they reach the map through this variable.
    const { contents } = this;
    const read = (uri: string) => {
      const content = contents.get(uri);
      if (!content) {
        throw new Error(`${uri} doesn't exist`);
      }
      // Copies the bytes, so that callers can't change the stored file, and gives downloaded
      // content the base64 conversion of a `Buffer`.
      return Buffer.from(content);
    };
    class NativeFile extends EXPO.SharedObject {
      constructor(readonly uri: string) {
        super();
      }
      get exists() {
        return contents.has(this.uri);
      }
      get size() {
        // An empty file has size 0, while a missing one has null.
        return contents.get(this.uri)?.length ?? null;
      }
      get contentUri() {
        return this.uri.replace(ROOT, PROVIDER);
      }
      validatePath() {}
      async base64() {
        return read(this.uri).toString("base64");
      }
      async copy({ uri }: NativeFile) {
        contents.set(uri, read(this.uri));
      }
      delete() {
        // Called only for its error if the file doesn't exist, since deleting from a map would
        // silently succeed.
        read(this.uri);
        contents.delete(this.uri);
      }
    }
    class NativeDirectory extends EXPO.SharedObject {
      constructor(readonly uri: string) {
        super();
      }
      validatePath() {}
    }
    /** Makes the browser save a file that the app has downloaded or shared. */
    const show = (uri: string) =>
      phone.show({ type: "save", name: basename(uri), content: read(uri).toString("base64") });
    class NativeDownload extends EXPO.SharedObject {
      async start(url: string, { uri }: NativeFile) {
        const answer = await fetch(phone.toAddress(url));
        // `fetch` also resolves for statuses such as 404, whose body must not be stored as the
        // file.
        if (!answer.ok) {
          throw new Error(`HTTP ${answer.status}`);
        }
        // Must come before `show`, which reads the content from the map.
        contents.set(uri, new Uint8Array(await answer.arrayBuffer()));
        show(uri);
        return uri;
      }
    }

    this.modules = {
      FileSystem: {
        FileSystemFile: NativeFile,
        FileSystemDirectory: NativeDirectory,
        FileSystemDownloadTask: NativeDownload,
        cacheDirectory: `${ROOT}cache/`,
        documentDirectory: `${ROOT}files/`,
      },
      ExpoSharing: {
        async shareAsync(uri: string) {
          show(uri);
        },
      },
      ExpoIntentLauncher: {
        async startActivity(action: string, { data = "", type = "" }: { data?: string; type?: string }) {
          // Without `data`, the content stays empty, and the action is visited instead of a file
          // being viewed.
          const content = data && read(data.replace(PROVIDER, ROOT)).toString("base64");
          await (content
            ? phone.leave((question) => ({ type: "view", question, mimeType: type, content }))
            : phone.visit(action));
          return { resultCode: 0 };
        },
      },
      ExpoDocumentPicker: {
        getDocumentAsync: async ({ type }: { type: string[] }) => {
          // Joins the types with commas, so `["image/png", "application/pdf"]` becomes
          // `image/png,application/pdf`.
          const file = await this.choose(type.join());
          return file
            ? { canceled: false, assets: [{ ...file, uri: this.put(DOWNLOADS, file) }] }
            : { canceled: true, assets: null };
        },
      },
      ExponentImagePicker: {
        // Android lets the user choose photos without any permission.
        requestMediaLibraryPermissionsAsync: async () => GRANTED,
        launchImageLibraryAsync: async () => {
          const file = await this.choose("image/*");
          const uri = file && this.save("ImagePicker", file);
          return file
            ? { canceled: false, assets: [{ uri, type: "image", fileName: file.name, fileSize: file.size }] }
            : { canceled: true, assets: null };
        },
      },
    };
  }

  /** Saves a file in the app's cache, and returns its URI. */
  save(folder: string, file: Pick<ChosenFile, "name" | "content">): string {
    return this.put(`${ROOT}cache/${folder}/`, file);
  }

  private put(folder: string, { name, content }: Pick<ChosenFile, "name" | "content">): string {
    const uri = `${folder}${randomUUID()}${extname(name)}`;
    this.contents.set(uri, Buffer.from(content, "base64"));
    return uri;
  }

  private choose(accept: string): Promise<ChosenFile | null> {
    // Resolves to null if nothing was chosen, which both pickers report as canceled.
    return this.phone.leave<ChosenFile>((question) => ({ type: "choose", question, accept }));
  }
}
