/*
 * Shows the user's name, birth date and address with their review status, and leads to the steps
 * that edit them or to the documents. The account's settings decide whether anything can be opened
 * at all, and each record's own status then decides whether its rows can. Suspended or banned
 * users get a warning and a support button in place of the address and documents. The account's
 * overall status sits in the header, in a component that reads the same settings by itself.
 */
import { useTheme, variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ButtonVariant, SettingsGroupTitle, useGoToSupport, useIsSuspendedOrBanned, WarningBlock } from "ui";
import {
  BodyTag,
  CardButtonTag,
  Divider,
  FramedRows,
  HeaderTag,
  HeaderTitleTag,
  HelpButton,
  Tag,
  TagContainer,
} from "ui/cards";
import { ArrowRightSvg, CheckSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import {
  type AccountDataRecord,
  AccountDataStatus,
  dataCanBeEdited,
  getAddress,
  getFullName,
} from "../accountData";
import { useAccountVerificationBindingState } from "../verification";
import { VerificationTouchableListItem } from "../verificationRow";
import { VerificationStatusText } from "./VerificationStatusText";

/** The first view of the verification card: the user's personal data and its review status. */
export const Verification = observer(function Verification() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const state = useAccountVerificationBindingState();
  const { palette } = useTheme();
  const goToSupport = useGoToSupport();
  // The personal data stays visible for these users, but the header tag, the address and the
  // documents are replaced.
  const isRestricted = useIsSuspendedOrBanned();
  const settings = useRoot().accountStore.account?.settings;
  const isVerified = settings?.is_verified ?? false;
  // Missing settings count as locked, so nothing can be opened until the account is there. For
  // example, an unverified account with `verification_required` true is open, and it locks once
  // `is_verified` becomes true.
  const isLocked = isVerified || !settings?.verification_required;
  // Either record can be undefined. Its rows then show "-", as they also do if the formatted name
  // or address is an empty text.
  const { personalData, addressData } = state;
  // Builds the props that rows of the same record share. A record that doesn't exist yet leaves
  // its row enabled, since the user has to be able to enter the data for the first time.
  const getRow = (
    record: AccountDataRecord | undefined,
    step: "PromptNameAndBirthdate" | "PromptResidentialAddress",
  ) => {
    // A verified account ticks the rows even if the record is missing or has another status.
    const isDone = isVerified || record?.status === AccountDataStatus.Verified;
    return {
      isLoading: !state.isLoaded,
      disabled: isLocked || (record !== undefined && !dataCanBeEdited(record)),
      Icon: isDone ? CheckSvg : ArrowRightSvg,
      iconColor: isDone ? palette.success : undefined,
      onPress: () => appNavigation.open(step),
    };
  };
  // Gives false, which React renders as nothing, while the account is locked or the data is still
  // loading. After loading, a missing record passes an undefined status on to the text.
  const getTag = (record: AccountDataRecord | undefined, testID: string) =>
    !isLocked && state.isLoaded && <VerificationStatusText status={record?.status} testID={testID} />;
  // Name and birth date belong to one record and open the same step, so both rows use this one
  // result.
  const personalRow = getRow(personalData, "PromptNameAndBirthdate");
  return (
    <>
      <Header>
        <HeaderTitleTag>{strings["profileSettingsScreen.verificationTitle"]}</HeaderTitleTag>
        {isRestricted ? (
          <Status error>
            <Tag>{strings.Status_Suspended}</Tag>
          </Status>
        ) : (
          <AccountStatus />
        )}
      </Header>
      <BodyTag>
        {isRestricted && <WarningBlock text={strings.suspendMessage} />}
        <SettingsGroupTitle
          first={!isRestricted}
          title={strings["profileSettingsScreen.verification.personInfo.title"]}
          Tag={getTag(personalData, "verif_status_personal")}
        />
        <FramedRows>
          <VerificationTouchableListItem
            testID="verif_name"
            label={strings["profileSettingsScreen.verification.personInfo.nameLabel"]}
            value={(personalData && getFullName(personalData.data)) || "-"}
            {...personalRow}
          />
          <Divider />
          <VerificationTouchableListItem
            testID="verif_date"
            label={strings["profileSettingsScreen.verification.personInfo.birthDateLabel"]}
            value={personalData?.data.birthday || "-"}
            {...personalRow}
          />
        </FramedRows>
        {isRestricted ? (
          <CardButtonTag
            variant={ButtonVariant.Primary}
            title={strings.contactSupport}
            onPress={goToSupport}
          />
        ) : (
          <>
            <SettingsGroupTitle
              title={strings["profileSettingsScreen.verification.address.title"]}
              Tag={getTag(addressData, "verif_status_address")}
            />
            <FramedRows>
              <VerificationTouchableListItem
                large
                isLabelLarge
                testID="verif_address"
                label={(addressData && getAddress(addressData.data)) || "-"}
                {...getRow(addressData, "PromptResidentialAddress")}
              />
            </FramedRows>
            <SettingsGroupTitle title={strings["profileSettingsScreen.verification.documents.title"]} />
            <FramedRows>
              <VerificationTouchableListItem
                large
                isLabelLarge
                testID="verif_upload_documents"
                label={strings["profileSettingsScreen.verification.document.upload"]}
                disabled={isLocked}
                Icon={ArrowRightSvg}
                onPress={() => appNavigation.open("ListDocuments")}
              />
            </FramedRows>
          </>
        )}
      </BodyTag>
    </>
  );
});

/** The verification status of the whole account, and a button that explains it. */
const AccountStatus = observer(function AccountStatus() {
  const { accountStore, location } = useRoot();
  const strings = useStrings();
  // While the settings are missing, neither status appears. The strict comparison with false
  // matters here: an undefined value must not be shown as "verification not needed". An unverified
  // account that requires verification gets just the help button.
  const settings = accountStore.account?.settings;
  return (
    <HeaderEnd>
      {settings?.is_verified ? (
        <Status success testID="verif_status">
          <Tag>{strings["profileSettingsScreen.verification.verifiedStatus"]}</Tag>
        </Status>
      ) : (
        settings?.verification_required === false && (
          <Status testID="verif_status">
            <Tag>{strings["profileSettingsScreen.verificationNotTag"]}</Tag>
          </Status>
        )
      )}
      <HelpButton
        testID="profile_faq_kyc_icon"
        onPress={() => void location.open(urlLinks.accountVerification)}
      />
    </HeaderEnd>
  );
});

/**
 * If a long title leaves no room for the status, the status moves below the title. The header is still as tall as those
 * of the other cards.
 */
const Header = variance(HeaderTag)(() => ({
  root: { flexWrap: "wrap", alignContent: "center", rowGap: 4, columnGap: 10, paddingVertical: 6 },
}));

/**
 * Growing fills the rest of the header's line, or a whole line once the title has pushed the
 * status below it.
 */
const HeaderEnd = variance(View)(() => ({
  root: { flexGrow: 1, flexDirection: "row", alignItems: "center" },
}));

const Status = variance(TagContainer)(() => ({ root: { marginLeft: 0 } }));
