/*
 * Wraps the sign-in history list in a card with a title and a back button. The history state comes
 * from the parent and is only handed on to the list, which asks it for further pages.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { CardHeader } from "ui/cards";
import { useSecuritySteps } from "../../security/steps";
import { type SessionHistoryBindingState, SessionsHistoryList } from "../ListSessionHistory";

/** The log-in history in a card. */
export const SessionsHistory = observer(function SessionsHistory({
  history,
}: {
  history: SessionHistoryBindingState;
}) {
  const strings = useStrings();
  const steps = useSecuritySteps();
  return (
    <>
      <CardHeader
        title={strings["lgSecureSettingsScreen.sessionsHistory"]}
        onBack={() => steps.leave("focusedSessions")}
      />
      <Body>
        <Box>
          <SessionsHistoryList state={history} />
        </Box>
      </Body>
    </>
  );
});

/**
 * `flex: 1` gives the body the rest of the card's height, which limits the box: a long history
 * scrolls inside it instead of stretching the card.
 */
const Body = variance(View)(() => ({ root: { flex: 1, padding: 20 } }));

/** As high as its rows, if there are few. */
const Box = variance(View)(({ palette }) => ({
  root: {
    flexShrink: 1,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 10,
  },
}));
