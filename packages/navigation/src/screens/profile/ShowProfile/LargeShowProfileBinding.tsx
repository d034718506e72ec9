import { CardRow } from "ui/cards";
import { VerificationCard } from "../../identity/verificationCard";
import { BaseCard } from "../baseCurrency";
import { DetailsCard } from "./DetailsCard";

/** What the user's account is, in cards. */
export function LargeShowProfileBinding() {
  return (
    <CardRow>
      <DetailsCard />
      <VerificationCard />
      <BaseCard />
    </CardRow>
  );
}
