import { useLogExporter, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { Button, ButtonVariant } from "ui";

/** Lets developers save the log if signing in doesn't work. */
export const LogButton = observer(function LogButton() {
  const { debug } = useRoot();
  const { saveLog } = useLogExporter();
  return debug.debugEnabled ? (
    <Button variant={ButtonVariant.ThemeButton} title="SAVE LOG" onPress={saveLog} />
  ) : null;
});
