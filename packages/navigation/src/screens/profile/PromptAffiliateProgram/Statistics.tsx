/*
 * Shows three tiles: the number of friends, and the earnings of the last week and the last month.
 * The values are read from the state while rendering, so the tiles follow when it changes. There
 * is no wrapper around them, which makes the first tile and the pair of earnings direct children
 * of the caller's box, spaced by its gap.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import { EarningMonthSvg, EarningsSVG, UserSvg } from "ui/icons";
import { LgAffEarnings, LgAffEarningsMonth, LgAffUser } from "ui/images";
import type { AffiliateProgramBindingState } from "./AffiliateProgramBindingState";
import { StatisticTile } from "./StatisticTile";

/** The friends who joined, and the rewards for them. */
export const Statistics = observer(function Statistics({ state }: { state: AffiliateProgramBindingState }) {
  return (
    <>
      <StatisticTile
        Icon={UserSvg}
        Ground={LgAffUser}
        title="affiliateScreen.joined"
        value={String(state.referrals)}
      />
      <Earnings>
        <StatisticTile
          Icon={EarningsSVG}
          Ground={LgAffEarnings}
          title="affiliateScreen.earnWeek"
          value={state.lastWeekEarnings}
        />
        <StatisticTile
          Icon={EarningMonthSvg}
          Ground={LgAffEarningsMonth}
          title="affiliateScreen.earnMonth"
          value={state.lastMonthEarnings}
        />
      </Earnings>
    </>
  );
});

/**
 * The two earnings are side by side in a narrow window and below each other from the large
 * breakpoint on.
 */
const Earnings = variance(View)(({ mediaQuery }) => ({
  root: {
    gap: 15,
    ...mediaQuery<ViewStyle>({
      0: { flexDirection: "row" },
      [LG_BREAKPOINT]: { flexDirection: "column", flexGrow: 2 },
    }),
  },
}));
