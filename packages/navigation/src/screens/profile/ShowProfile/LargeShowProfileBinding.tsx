/*
 * Lays out the wide profile as a row of three cards: the user's details, identity verification and
 * base currencies.
 */
import { CardRow } from "ui/cards";
import { VerificationCard } from "../../identity/verificationCard";
import { BaseCard } from "../baseCurrency";
import { DetailsCard } from "./DetailsCard";

/** The user's profile in wide windows. */
export function LargeShowProfileBinding() {
  return (
    <CardRow>
      <DetailsCard />
      <VerificationCard />
      <BaseCard />
    </CardRow>
  );
}
