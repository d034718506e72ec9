import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { FramedRows } from "ui/cards";
import { StepHeader } from "../../../appNavigation";
import { SessionsHistoryList, useSessionHistoryBindingState } from "../ListSessionHistory";

/** The sign-in history in a card. */
export const SessionHistoryStep = observer(function SessionHistoryStep() {
  const strings = useStrings();
  return (
    <>
      <StepHeader title={strings["lgSecureSettingsScreen.sessionsHistory"]} />
      <Body>
        <Box>
          <SessionsHistoryList state={useSessionHistoryBindingState()} />
        </Box>
      </Body>
    </>
  );
});

const Body = variance(View)(() => ({ root: { flex: 1, padding: 20 } }));

/** If the list is short, the box is only as tall as its rows. */
const Box = variance(FramedRows)(() => ({ root: { flexShrink: 1 } }));
