/*
 * Shows the name, birthdate and address from the verification state, and opens the screens that
 * change them or the list of documents. Small helpers apply the same rules to each group: when a
 * status tag appears, what stands in for missing text, and whether a row can be pressed. A
 * suspended or banned user gets a warning, and the groups for the address and the documents are
 * left out.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ProfileSettingsItem, SettingsGroup, SettingsPage, useIsSuspendedOrBanned } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { type AccountDataRecord, AccountDataStatus, getAddress, getFullName } from "../accountData";
import { VerificationStatusText } from "../overview";
import { useAccountVerificationBindingState } from "../verification";
import { SuspendedOrBannedWarning } from "./SuspendedOrBannedWarning";

/** The phone layout's screen for the user's personal data and its review status. */
export const ListPersonalDataBinding = observer(function ListPersonalDataBinding() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const isRestricted = useIsSuspendedOrBanned();
  const { account } = useRoot().accountStore;
  const { isLoaded, personalData, addressData } = useAccountVerificationBindingState();
  // A tag needs both an account that requires verification and loaded data. Once these are given,
  // a missing record still gets a tag, with `undefined` as its status.
  const getTag = (record: AccountDataRecord | undefined, testID: string) =>
    account?.settings.verification_required &&
    isLoaded && <VerificationStatusText status={record?.status} testID={testID} />;
  // Gives `undefined` while the data loads, so that a dash only appears when a value is known to
  // be missing. `||` also turns an empty string into the dash, which `??` wouldn't.
  const write = (text: string | undefined) => (isLoaded ? text || "-" : undefined);
  // A missing record isn't on review, so the user can press the row to enter the data for the
  // first time.
  const isOnReview = (record?: AccountDataRecord) => record?.status === AccountDataStatus.OnReview;
  // Without a handler, the name and the birthdate can't be opened for editing during their review.
  // They share one handler because the same form changes both.
  const onPersonPress = isOnReview(personalData)
    ? undefined
    : () => appNavigation.open("PromptNameAndBirthdate");
  return (
    <SettingsPage>
      {isRestricted && <SuspendedOrBannedWarning />}
      <SettingsGroup
        title={strings["screenTitle.identityInfo"]}
        Tag={getTag(personalData, "verif_status_personal")}
      >
        <ProfileSettingsItem
          testID="verif_name"
          label={strings["profileSettingsScreen.verificationLabel"]}
          title={write(personalData && getFullName(personalData.data))}
          onPress={onPersonPress}
        />
        <ProfileSettingsItem
          testID="verif_date"
          label={strings["profileSettingsScreen.verification.personInfo.birthDateLabel"]}
          title={write(personalData?.data.birthday)}
          onPress={onPersonPress}
          last
        />
      </SettingsGroup>
      {!isRestricted && (
        <>
          <SettingsGroup
            title={strings["profileSettingsScreen.verification.address.title"]}
            Tag={getTag(addressData, "verif_status_address")}
          >
            <ProfileSettingsItem
              testID="verif_address"
              label={strings["profileSettingsScreen.verification.address.title"]}
              title={write(addressData && getAddress(addressData.data))}
              onPress={
                isOnReview(addressData) ? undefined : () => appNavigation.open("PromptResidentialAddress")
              }
              last
            />
          </SettingsGroup>
          <SettingsGroup title={strings["profileSettingsScreen.verification.documents.title"]}>
            <ProfileSettingsItem
              testID="verif_upload_docs"
              title={strings["profileSettingsScreen.verification.document.upload"]}
              onPress={() => appNavigation.open("ListDocuments")}
              last
            />
          </SettingsGroup>
        </>
      )}
    </SettingsPage>
  );
});
