/*
 * A profile row that tells how far the identity verification has come. Two flags from the
 * account's settings and the loaded personal and address data are turned into one progress value.
 * That value picks the text and tone from a table, and also decides whether the row can be
 * pressed.
 */
import { type TextKey, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ProfileItemTone, ProfileSettingsItem } from "ui";
import { IdentitySvg } from "ui/icons";
import { AccountVerificationProgress, getVerificationProgress } from "../../identity/accountData";
import { useAccountVerificationBindingState } from "../../identity/verification";

const { NotRequired, OnReview, Required, Verified } = AccountVerificationProgress;

/**
 * Typed as a record over the whole enum, so a new progress value doesn't compile until it has a
 * look here. An entry without a tone leaves the row with its default one.
 */
const LOOKS: Readonly<Record<AccountVerificationProgress, { text: TextKey; tone?: ProfileItemTone }>> = {
  [Verified]: { text: "profileSettingsScreen.verification.verifiedStatus", tone: "success" },
  [NotRequired]: { text: "profileSettingsScreen.verificationNotTag" },
  [OnReview]: {
    text: "profileSettingsScreen.verification.identityDocument.status.waiting",
    tone: "primary",
  },
  [Required]: { text: "profileSettingsScreen.verification.verifiedStatusRequired", tone: "error" },
};

/**
 * Shows the status of the identity verification. The user can only press this row while the verification is required or
 * being reviewed.
 */
export const IdentityVerificationItem = observer(function IdentityVerificationItem({
  onPress,
}: {
  onPress: () => void;
}) {
  const settings = useRoot().accountStore.account?.settings;
  const strings = useStrings();
  const { isLoaded, personalData, addressData } = useAccountVerificationBindingState();
  // Stays undefined until both the settings and the verification data are there. The row then has
  // no title, tone or press handler, so it never shows a status worked out from half of the data.
  const progress =
    settings && isLoaded
      ? getVerificationProgress(
          { isVerified: settings.is_verified, isVerificationRequired: settings.verification_required },
          personalData,
          addressData,
        )
      : undefined;
  // Compared with undefined and not tested for truthiness, so that an enum value of 0 would find
  // its look as well.
  const look = progress === undefined ? undefined : LOOKS[progress];
  return (
    <ProfileSettingsItem
      testID="verif_mobile_ident"
      Icon={IdentitySvg}
      label={strings["profileSettingsScreen.identityLabel"]}
      title={look && strings[look.text]}
      tone={look?.tone}
      onPress={progress === OnReview || progress === Required ? onPress : undefined}
      last
    />
  );
});
