import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import { SessionHolder } from "../../sessions/SessionCard";
import { PinCard } from "../PinCard";
import { TwoFaCard } from "../TwoFaCard";

/** The cards of all that protects the wallet. Each finds its step by itself, see `SecurityCard`. */
export const LgSecuritySettingsBinding = observer(function LgSecuritySettingsBinding() {
  return (
    <Cards>
      <TwoFaCard />
      <PinCard />
      <SessionHolder />
    </Cards>
  );
});

const Cards = variance(View)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    flexDirection: "row",
    gap: 20,
    paddingBottom: 30,
    ...mediaQuery<ViewStyle>({ 1220: { paddingHorizontal: 30 } }),
  },
}));
