/*
 * Stacks two blocks that share one state. The upper one waits for the first load behind a skeleton
 * and then chooses between statistics and explanation. The lower one appears at once: its tabs set
 * the selected invitation, and the state turns that into a link, which stays `undefined` until the
 * user's code has been loaded or has failed to load.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { BaseSkeleton, BlockText, BlockTitle, SettingsBlock, SettingsPage, TabRow } from "ui";
import { AffiliateProgramAddress } from "./AffiliateProgramAddress";
import { AffiliateStatistics } from "./AffiliateStatistics";
import { invitations, landingInvitation } from "./invitations";
import { ProgramInfo } from "./ProgramInfo";
import { useAffiliateProgramBindingState } from "./useAffiliateProgramBindingState";

/**
 * Explains the affiliate programme, or shows its statistics once there are any. Below that, the user can switch between
 * the invitation links.
 */
export const AffiliateProgramBinding = observer(function AffiliateProgramBinding() {
  const state = useAffiliateProgramBindingState();
  const strings = useStrings();
  // Holds the invitation object itself. The tab row compares by identity, so the initial value
  // must be the same object as the one in `invitations`, or no tab would be active at first.
  const [invitation, setInvitation] = useState(landingInvitation);
  return (
    <SettingsPage>
      {state.isLoading ? (
        <BaseSkeleton height={310} style={{ borderRadius: 16 }} />
      ) : (
        <SettingsBlock style={{ gap: 15 }}>
          {state.haveStatistic ? (
            <>
              <BlockTitle>{strings["affiliateScreen.statistic"]}</BlockTitle>
              <BlockText>{strings["affiliateScreen.description"]}</BlockText>
              <AffiliateStatistics state={state} />
            </>
          ) : (
            <ProgramInfo />
          )}
        </SettingsBlock>
      )}
      <SettingsBlock style={{ gap: 15 }}>
        <TabRow
          items={invitations}
          active={(item) => item === invitation}
          idKey={({ tab }) => tab}
          textKey={({ tab }) => tab}
          onPress={setInvitation}
        />
        <AffiliateProgramAddress invitation={invitation} link={state.getLink(invitation)} />
      </SettingsBlock>
    </SettingsPage>
  );
});
