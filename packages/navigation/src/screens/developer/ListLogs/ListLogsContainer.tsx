import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LogsScreen } from "./LogsScreen";

/** Shows what the app has done while logging was switched on. */
export const ListLogsContainer = observer(function ListLogsContainer() {
  const { log, logFilter } = useRoot();
  return <LogsScreen logRecords={logFilter.records} buttonText="Clear" onButtonPress={() => log.reset()} />;
});
