import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import { EarningMonthSvg, EarningsSVG, UserSvg } from "ui/icons";
import { LgAffEarnings, LgAffEarningsMonth, LgAffUser } from "ui/images";
import type { AffiliateProgramBindingState } from "./AffiliateProgramBindingState";
import { StatisticTile } from "./StatisticTile";

/** An amount with up to this many characters fits into half the width of a phone. */
const SHORT = 10;

/** Shows how many friends have joined, and the rewards for them. */
export const AffiliateStatistics = observer(function AffiliateStatistics({
  state,
}: {
  state: AffiliateProgramBindingState;
}) {
  const { lastWeekEarnings, lastMonthEarnings } = state;
  // Put long amounts below each other, because an amount that wraps could be mistaken for a different one.
  const isLong = Math.max(lastWeekEarnings.length, lastMonthEarnings.length) > SHORT;
  return (
    <>
      <StatisticTile
        Icon={UserSvg}
        Background={LgAffUser}
        title="affiliateScreen.joined"
        value={String(state.referrals)}
      />
      <Earnings stacked={isLong}>
        <StatisticTile
          Icon={EarningsSVG}
          Background={LgAffEarnings}
          title="affiliateScreen.earnWeek"
          value={lastWeekEarnings}
        />
        <StatisticTile
          Icon={EarningMonthSvg}
          Background={LgAffEarningsMonth}
          title="affiliateScreen.earnMonth"
          value={lastMonthEarnings}
        />
      </Earnings>
    </>
  );
});

const Earnings = variance(View)(({ mediaQuery }) => ({
  root: {
    gap: 15,
    ...mediaQuery<ViewStyle>({
      0: { flexDirection: "row" },
      [LG_BREAKPOINT]: { flexDirection: "column", flexGrow: 2 },
    }),
  },
  stacked: { flexDirection: "column" },
}));
