/*
 * Feeds the sign-out records to `LogsScreen`, whose button copies them all as one JSON array.
 */
import { device, reportUnexpectedError } from "common";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LogsScreen } from "./LogsScreen";

/** Shows why users were signed out on this phone. */
export const ListSignOutLogsContainer = observer(function ListSignOutLogsContainer() {
  const { flashMessage, signOutReasonLog } = useRoot();
  // The message waits for the write to succeed. If it fails, the error is reported and no message
  // appears.
  const copy = () =>
    device.clipboard
      .write(JSON.stringify(signOutReasonLog.records))
      .then(() => flashMessage.showMessage({ title: "Copied", variant: "success" }), reportUnexpectedError);
  return (
    <LogsScreen logRecords={signOutReasonLog.records} buttonText="Copy to clipboard" onButtonPress={copy} />
  );
});
