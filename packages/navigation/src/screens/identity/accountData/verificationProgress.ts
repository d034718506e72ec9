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
 * Returns the progress of the verification. Ignores the documents, and ignores the address if the user hasn't entered
 * one.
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
