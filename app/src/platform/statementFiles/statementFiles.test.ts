import { expect, it, vi } from "vitest";
import { statementFiles } from "./index.ts";

/** How many seconds the server needs to create a statement. */
const SERVER_DELAY = 30;

vi.mock("expo-file-system", () => {
  /** Simulates a download that fails if the server needs more than `timeout` seconds to answer. */
  const load = async (timeout: number) => {
    if (SERVER_DELAY > timeout) {
      throw new Error("timeout");
    }
  };
  class File {
    static downloadFileAsync = async (_: string, file: File) => load(10).then(() => file);
    readonly uri: string;
    constructor(...places: string[]) {
      this.uri = places.join("/");
    }
  }
  class DownloadTask {
    downloadAsync = () => load(60);
  }
  return { File, DownloadTask, Paths: { document: "file:///data/files" } };
});
vi.mock("expo-intent-launcher", () => ({}));
vi.mock("expo-sharing", () => ({}));

it("downloads a statement even if the server needs half a minute to create it", async () => {
  expect(await statementFiles.download("https://server.example/api/v1/reports", "report.pdf")).toBe(
    "file:///data/files/reports/report.pdf",
  );
});
