import type { AccountData } from "api";
import { AccountDataStatus } from "./accountData";

export enum AccountVerificationProgress {
  Verified,
  NotRequired,
  OnReview,
  Required,
}

type Reviewed = Pick<AccountData, "status">;

/**
 * Returns how far the verification has come. Documents don't matter here, and the address only does if the user has
 * entered one.
 */
export function getVerificationProgress(
  user: { isVerified: boolean; isVerificationRequired: boolean },
  personal?: Reviewed,
  address?: Reviewed,
): AccountVerificationProgress {
  if (user.isVerified) {
    return AccountVerificationProgress.Verified;
  }
  if (!user.isVerificationRequired) {
    return AccountVerificationProgress.NotRequired;
  }
  const isOnReview =
    personal?.status === AccountDataStatus.OnReview &&
    (address === undefined || address.status === AccountDataStatus.OnReview);
  return isOnReview ? AccountVerificationProgress.OnReview : AccountVerificationProgress.Required;
}
