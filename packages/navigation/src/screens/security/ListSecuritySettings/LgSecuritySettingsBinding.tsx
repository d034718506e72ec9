/*
 * Puts the security cards into one row. They get no props here, so each card has to find its own
 * data.
 */
import { observer } from "mobx-react-lite";
import { CardRow } from "ui/cards";
import { SessionHolder } from "../../sessions/sessionCard";
import { PinCard } from "../pin";
import { TwoFaCard } from "../twoFaCard";

/** The security settings in wide windows. */
export const LgSecuritySettingsBinding = observer(function LgSecuritySettingsBinding() {
  return (
    <CardRow>
      <TwoFaCard />
      <PinCard />
      <SessionHolder />
    </CardRow>
  );
});
