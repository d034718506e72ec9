/*
 * Joins the records of the debug log into one text, then saves it as a plain text file or passes
 * it to the share function. Both ways use the same content and naming, and read the log and the
 * clock at the moment of the call.
 */
import { type Device, type Either, toISODateString } from "common";
import dayjs from "dayjs";
import type { Sharing } from "../../platform";
import type { LogProviderService } from "../LogProviderService";

/** Saves and shares the debug log as a text file. */
export class LogExporterImpl {
  constructor(
    private readonly root: {
      readonly fileSystem: Pick<Device["files"], "save">;
      readonly log: Pick<LogProviderService, "records">;
      readonly sharing: Pick<Sharing, "shareFile">;
      readonly time: { now(): number };
    },
  ) {}

  /**
   * Puts each record's time on a line above its body and wraps the whole in a Markdown code fence.
   * An empty log still gives a fence around one blank line.
   */
  getContent({ records }: Pick<LogProviderService, "records">): string {
    const texts = records.map(({ capturedAt, content }) => `${toISODateString(capturedAt)}\n${content.body}`);
    return `\`\`\`\n${texts.join("\n")}\n\`\`\``;
  }

  /** Rejects if the file can't be saved. */
  save(): Promise<void> {
    return this.root.fileSystem.save(this.getContent(this.root.log), this._getFileName(), "text/plain");
  }

  share(): Promise<Either> {
    return this.root.sharing.shareFile(this._getFileName(), this.getContent(this.root.log));
  }

  /**
   * At noon on 15 January this gives "12.00.00__15.01_Logs.txt". The name has no year.
   */
  private _getFileName(): string {
    return `${dayjs(this.root.time.now()).format("HH.mm.ss__DD.MM")}_Logs.txt`;
  }
}
