import { useTheme, variance } from "common/views";
import { type Route, RouteKind, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ButtonVariant, SettingsGroupTitle, useGoToSupport, useIsSuspendedOrBanned, WarningBlock } from "ui";
import {
  BodyTag,
  CardButtonTag,
  Divider,
  HeaderTag,
  HeaderTitleTag,
  HelpButton,
  LgProfileCardContainer,
  Tag,
  TagContainer,
} from "ui/cards";
import { ArrowRightSvg, CheckSvg } from "ui/icons";
import {
  type AccountDataRecord,
  AccountDataStatus,
  dataCanBeEdited,
  getAddress,
  getFullName,
} from "../accountData";
import { VerificationTouchableListItem } from "../VerificationTouchableListItem";
import type { AccountVerificationBindingState } from "../verification";
import { VerificationStatusText } from "./VerificationStatusText";

interface Props {
  state: AccountVerificationBindingState;
  goTo: (step: Route) => void;
}

/** The first view of the verification card: what is known of the user, and how far its review is. */
export const Verification = observer(function Verification({ state, goTo }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const goToSupport = useGoToSupport();
  const isRestricted = useIsSuspendedOrBanned();
  const settings = useRoot().accountStore.account?.settings;
  const isVerified = settings?.is_verified ?? false;
  const isLocked = isVerified || !settings?.verification_required;
  const { personalData, addressData } = state;
  const getRow = (record: AccountDataRecord | undefined, kind: Route["kind"]) => {
    const isDone = isVerified || record?.status === AccountDataStatus.Verified;
    return {
      disabled: isLocked || (record !== undefined && !dataCanBeEdited(record)),
      Icon: isDone ? CheckSvg : ArrowRightSvg,
      iconColor: isDone ? palette.success : undefined,
      onPress: () => goTo({ kind } as Route),
    };
  };
  const getTag = (record: AccountDataRecord | undefined, testID: string) =>
    !isLocked && state.isLoaded && <VerificationStatusText status={record?.status} testID={testID} />;
  const personalRow = getRow(personalData, RouteKind.PROMPT_NAME_AND_BIRTHDATE_ROUTE);
  return (
    <LgProfileCardContainer>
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
        <Box>
          <VerificationTouchableListItem
            testID="verif_name"
            label={strings["profileSettingsScreen.verification.personInfo.nameLabel"]}
            value={personalData ? getFullName(personalData.data) : "-"}
            {...personalRow}
          />
          <Divider />
          <VerificationTouchableListItem
            testID="verif_date"
            label={strings["profileSettingsScreen.verification.personInfo.birthDateLabel"]}
            value={personalData?.data.birthday || "-"}
            {...personalRow}
          />
        </Box>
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
            <Box>
              <VerificationTouchableListItem
                large
                isLabelLarge
                testID="verif_address"
                label={(addressData && getAddress(addressData.data)) || "-"}
                {...getRow(addressData, RouteKind.PROMPT_RESIDENTIAL_ADDRESS_ROUTE)}
              />
            </Box>
            <SettingsGroupTitle title={strings["profileSettingsScreen.verification.documents.title"]} />
            <Box>
              <VerificationTouchableListItem
                large
                isLabelLarge
                testID="verif_upload_documents"
                label={strings["profileSettingsScreen.verification.document.upload"]}
                disabled={isLocked}
                Icon={ArrowRightSvg}
                onPress={() => goTo({ kind: RouteKind.LIST_DOCUMENTS_ROUTE })}
              />
            </Box>
          </>
        )}
      </BodyTag>
    </LgProfileCardContainer>
  );
});

/** Of the account as a whole, and what that means. */
const AccountStatus = observer(function AccountStatus() {
  const { accountStore, location } = useRoot();
  const strings = useStrings();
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

/** What stands after the title stands below one that leaves it no room. */
const Header = variance(HeaderTag)(() => ({
  root: { flexWrap: "wrap", alignContent: "center", rowGap: 6, columnGap: 10 },
}));

const HeaderEnd = variance(View)(() => ({
  root: { flexGrow: 1, flexDirection: "row", alignItems: "center" },
}));

const Status = variance(TagContainer)(() => ({ root: { marginLeft: 0 } }));

const Box = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 10 },
}));
