/*
 * Puts two boxes on a page, both fed by one state object. The upper box waits for loading to
 * finish and then shows the statistics if there are any, or else an explanation of the programme.
 * The lower box doesn't wait: its tabs choose an invitation, and the link for it is requested from
 * the state on each render.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { BaseSkeleton, SettingsPage, TabRow } from "ui";
import { BlockText, BlockTitle } from "../../security/SettingsBlock";
import { AffiliateProgramAddress } from "./AffiliateProgramAddress";
import { invitations, landingInvitation } from "./invitations";
import { ProgramInfo } from "./ProgramInfo";
import { Statistics } from "./Statistics";
import { useAffiliateProgramBindingState } from "./useAffiliateProgramBindingState";

/** What the programme is or has brought, and below it one link at a time. */
export const AffiliateProgramBinding = observer(function AffiliateProgramBinding() {
  const state = useAffiliateProgramBindingState();
  const strings = useStrings();
  // The tabs are compared by identity, so this must be the very object that is in `invitations`. A
  // copy with the same contents would leave no tab marked at first.
  const [invitation, setInvitation] = useState(landingInvitation);
  return (
    <SettingsPage>
      {state.isLoading ? (
        <BaseSkeleton height={310} style={{ borderRadius: 16 }} />
      ) : (
        <Box>
          {state.haveStatistic ? (
            <>
              <BlockTitle>{strings["affiliateScreen.statistic"]}</BlockTitle>
              <BlockText>{strings["affiliateScreen.description"]}</BlockText>
              <Statistics state={state} />
            </>
          ) : (
            <ProgramInfo />
          )}
        </Box>
      )}
      <Box>
        <TabRow
          items={invitations}
          active={(item) => item === invitation}
          idKey={({ tab }) => tab}
          textKey={({ tab }) => tab}
          onPress={setInvitation}
        />
        <AffiliateProgramAddress invitation={invitation} link={state.getLink(invitation)} />
      </Box>
    </SettingsPage>
  );
});

const Box = variance(View)(({ palette }) => ({
  root: { gap: 15, padding: 16, borderRadius: 16, backgroundColor: palette.uiAdditional2 },
}));
