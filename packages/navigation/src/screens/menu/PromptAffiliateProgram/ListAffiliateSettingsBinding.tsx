/*
 * Lays out three cards in a row that share one state. The first explains the programme, the second
 * lists every invitation with its link and ways to share it, and the third shows the statistics or
 * a placeholder. Unlike the layout with tabs, this one shows all links at once and has no skeleton
 * around the statistics, so the placeholder is also visible during the first load.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { BodyTag, CardHeader, CardRow, LgProfileCardContainer } from "ui/cards";
import { CircleStatisticSvg } from "ui/images";
import { AffiliateProgramAddress } from "./AffiliateProgramAddress";
import { AffiliateStatistics } from "./AffiliateStatistics";
import { InfoBlock } from "./InfoBlock";
import { invitations } from "./invitations";
import { ProgramInfo } from "./ProgramInfo";
import { ShareBlock } from "./ShareBlock";
import { useAffiliateProgramBindingState } from "./useAffiliateProgramBindingState";

/** The wide layout, with separate cards for the programme, the links and the statistics. */
export const ListAffiliateSettingsBinding = observer(function ListAffiliateSettingsBinding() {
  const state = useAffiliateProgramBindingState();
  const strings = useStrings();
  return (
    <CardRow>
      <LgProfileCardContainer>
        <CardHeader title={strings["userSettings.affiliate"]} />
        <BodyTag>
          <ProgramInfo />
        </BodyTag>
      </LgProfileCardContainer>
      <LgProfileCardContainer>
        <CardHeader title={strings["affiliateScreen.sharing"]} />
        <BodyTag style={{ gap: 25 }}>
          {invitations.map((invitation) => {
            // Address and share block get the same value, so both change together when the code
            // arrives. It is `undefined` during the first load, and the plain page address if the
            // code couldn't be loaded.
            const link = state.getLink(invitation);
            return (
              <View key={invitation.page}>
                <AffiliateProgramAddress invitation={invitation} link={link} />
                <ShareBlock link={link} />
              </View>
            );
          })}
        </BodyTag>
      </LgProfileCardContainer>
      <LgProfileCardContainer>
        <CardHeader title={strings["affiliateScreen.statistic"]} />
        <BodyTag style={{ gap: 15 }}>
          {state.haveStatistic ? (
            <AffiliateStatistics state={state} />
          ) : (
            <InfoBlock
              Picture={<CircleStatisticSvg />}
              title="statistics.title"
              text="statistics.description"
            />
          )}
        </BodyTag>
      </LgProfileCardContainer>
    </CardRow>
  );
});
