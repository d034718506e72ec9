import { expect, it, vi } from "vitest";
import { statementFiles } from "./index.ts";

/** The number of seconds that the server needs for a statement. */
const LONG = 30;

vi.mock("expo-file-system", () => {
  /** Simulates a download with a method of the library that times out after `patience` seconds. */
  const load = async (patience: number) => {
    if (LONG > patience) {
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
