import { observer } from "mobx-react-lite";
import { CardRow } from "ui/cards";
import { SessionHolder } from "../../sessions/SessionCard";
import { PinCard } from "../PinCard";
import { TwoFaCard } from "../TwoFaCard";

/** The cards of all that protects the wallet. Each finds its step by itself, see `SecurityCard`. */
export const LgSecuritySettingsBinding = observer(function LgSecuritySettingsBinding() {
  return (
    <CardRow>
      <TwoFaCard />
      <PinCard />
      <SessionHolder />
    </CardRow>
  );
});
