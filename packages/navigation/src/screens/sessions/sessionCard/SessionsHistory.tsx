import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { createContext, useContext } from "react";
import { View } from "react-native";
import { FramedRows } from "ui/cards";
import { StepHeader } from "../../../way";
import { type SessionHistoryBindingState, SessionsHistoryList } from "../ListSessionHistory";

/** Of the page, which goes from step to step. */
export const KeptSessionHistory = createContext<SessionHistoryBindingState | undefined>(undefined);

/** The log-in history in a card. */
export const SessionsHistory = observer(function SessionsHistory() {
  const strings = useStrings();
  const history = useContext(KeptSessionHistory);
  return (
    <>
      <StepHeader title={strings["lgSecureSettingsScreen.sessionsHistory"]} />
      <Body>
        <Box>{history && <SessionsHistoryList state={history} />}</Box>
      </Body>
    </>
  );
});

const Body = variance(View)(() => ({ root: { flex: 1, padding: 20 } }));

/** As high as its rows, if there are few. */
const Box = variance(FramedRows)(() => ({ root: { flexShrink: 1 } }));
