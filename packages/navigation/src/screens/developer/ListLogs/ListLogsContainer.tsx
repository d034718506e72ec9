import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LogsScreen } from "./LogsScreen";

/** What the app did, since it records it. */
export const ListLogsContainer = observer(function ListLogsContainer() {
  const { log, logFilter } = useRoot();
  return <LogsScreen logRecords={logFilter.records} buttonText="Clear" onButtonPress={() => log.reset()} />;
});
