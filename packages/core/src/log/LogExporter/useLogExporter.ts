import { device, reportUnexpectedError } from "common";
import { useMemo } from "react";
import { useRoot } from "../../root/useRoot";

export interface LogExporterActions {
  copyLog(): void;
  /** Copies any text to the clipboard, and confirms this to the user. */
  copy(text: string): void;
  saveLog(): Promise<void>;
  shareLog(): Promise<void>;
}

/**
 * Copies, saves and shares the debug log. Tells the user that it was copied or saved, or that saving or sharing it has
 * failed.
 */
export function useLogExporter(): LogExporterActions {
  const { alert, log, logExporter } = useRoot();
  return useMemo(() => {
    const tellSuccess = (message: string) =>
      alert.alert("Success", message, [{ text: "OK", style: "default" }], { cancelable: true });
    const copy = (text: string) => {
      device.clipboard.write(text).catch(reportUnexpectedError);
      tellSuccess("The value has been copied to clipboard");
    };
    return {
      copyLog: () => copy(logExporter.getContent(log)),
      copy,
      async saveLog() {
        try {
          await logExporter.save();
          tellSuccess("The value is successfully saved to the file");
        } catch {
          alert.alert("Log exporter error");
        }
      },
      async shareLog() {
        const isShared = await logExporter.share().then(
          (shared) => shared.success,
          () => false,
        );
        if (!isShared) {
          alert.alert("Share log error");
        }
      },
    };
  }, [alert, log, logExporter]);
}
