import { device } from "common";
import { useMemo } from "react";
import { useRoot } from "../../root/useRoot";

export interface LogExporterActions {
  copyLog(): Promise<void>;
  /** Copies any text to the clipboard, and tells the user whether that worked. */
  copy(text: string): Promise<void>;
  saveLog(): Promise<void>;
  shareLog(): Promise<void>;
}

/** Copies, saves and shares the debug log. Tells the user that it was copied or saved, or that the action has failed. */
export function useLogExporter(): LogExporterActions {
  const { alert, log, logExporter } = useRoot();
  return useMemo(() => {
    const showResult = async (action: Promise<unknown>, message: string) => {
      try {
        await action;
        alert.alert("Success", message, [{ text: "OK", style: "default" }], { cancelable: true });
      } catch {
        alert.alert("Log exporter error");
      }
    };
    const copy = (text: string) =>
      showResult(device.clipboard.write(text), "The value has been copied to clipboard");
    return {
      copyLog: () => copy(logExporter.getContent(log)),
      copy,
      saveLog: () => showResult(logExporter.save(), "The value is successfully saved to the file"),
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
