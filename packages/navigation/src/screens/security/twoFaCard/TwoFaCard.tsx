/*
 * Puts together the two-factor card of the wide settings page from a table that maps route kinds
 * to views. The local views add a header, a check of the account or both around screens that other
 * modules define. Two of the views go by the account's `tfa` flag rather than trust the route
 * alone: where the flag contradicts the step, they draw the list of providers instead. Moves
 * between steps go through navigation, so the views keep no step of their own.
 */
import { CommonActions, useNavigation } from "@react-navigation/native";
import { TwoFaProviderKind } from "api";
import { type RouteParams, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { CardHeader, HelpButton } from "ui/cards";
import {
  SettingsCard,
  StepHeader,
  type StepViews,
  useAppNavigation,
  useLeaveScreenWhen,
} from "../../../appNavigation";
import { getLinkAuthenticatorTitle, LinkAuthenticator } from "../LinkAuthenticator";
import { ChangeTwoFaSettings } from "../PromptOtpToChangeTwoFaSettings";
import { DisableTwoFa } from "../PromptOtpToDisableTwoFa";
import { EnableTwoFa } from "../PromptOtpToEnableTwoFa";
import { TwoFaSecretScreen } from "../ShowTwoFaGenerateSecret";
import { TwoFaSettingsScreen, useLeaveTwoFaSettings } from "../ShowTwoFaSettings";
import { TwoFaCardAuthenticatorView } from "./TwoFaCardAuthenticatorView";
import { TwoFaDefaultScreen } from "./TwoFaDefaultScreen";

/**
 * The help button looks up its page here by provider kind, without a fallback, so each provider
 * that can be linked needs an entry.
 */
const HOW_TO_LINK = {
  [TwoFaProviderKind.Common]: urlLinks.howToEnableGoogleAuthenticator,
  [TwoFaProviderKind.Telegram]: urlLinks.howToEnableTelegramAuthenticator,
  [TwoFaProviderKind.Akm]: urlLinks.howToEnableAppleAuthenticator,
};

const Link = observer(function Link(params: RouteParams<"LINK_AUTHENTICATOR_ROUTE">) {
  const { location } = useRoot();
  // This default serves only the title and the help link. `LinkAuthenticator` below gets the
  // params as they came, so it still sees `undefined` where the route names no provider.
  const { providerKind = TwoFaProviderKind.Common } = params;
  return (
    <>
      <StepHeader title={getLinkAuthenticatorTitle(useStrings(), { providerKind })}>
        <HelpButton
          testID="secure_tfa_faq_icon"
          onPress={() => void location.open(HOW_TO_LINK[providerKind])}
        />
      </StepHeader>
      <LinkAuthenticator {...params} />
    </>
  );
});

const Secret = observer(function Secret({
  providerKind = TwoFaProviderKind.Common,
}: RouteParams<"SHOW_TWO_FA_GENERATED_SECRET_ROUTE">) {
  const { accountStore } = useRoot();
  const strings = useStrings();
  const navigation = useNavigation();
  // Once two-factor authentication is on, the secret is no longer drawn, even if the route still
  // names this step.
  return accountStore.account?.tfa ? (
    <TwoFaDefaultScreen />
  ) : (
    <>
      <StepHeader title={strings["lgSecureSettingsScreen.twoFACardTitle"]} />
      <TwoFaSecretScreen
        providerKind={providerKind}
        goToAuth={() =>
          navigation.dispatch(CommonActions.setParams({ focusedTwoFa: { kind: "LIST_AUTH_APPS_ROUTE" } }))
        }
      />
    </>
  );
});

/**
 * The view has a single `onBack`, so its back arrow and its button for an app that is already
 * installed both lead to linking the Common provider.
 */
const AuthApps = observer(function AuthApps() {
  const { account } = useRoot().accountStore;
  const appNavigation = useAppNavigation();
  // The comparison with `true` keeps the user here while the account is `undefined`.
  useLeaveScreenWhen(account?.tfa === true, () => appNavigation.replace("ShowTwoFaSettings"));
  return (
    <TwoFaCardAuthenticatorView
      onBack={() => appNavigation.open("LinkAuthenticator", { providerKind: TwoFaProviderKind.Common })}
    />
  );
});

const Settings = observer(function Settings() {
  const { account } = useRoot().accountStore;
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const leave = useLeaveTwoFaSettings();
  // Don't let users believe they're protected while two-factor authentication is off.
  const isOff = account?.tfa === false;
  // An account that is `undefined` doesn't count as off, so the settings stay up. Once it is off,
  // the provider list is drawn in the same render and doesn't depend on how soon the way back
  // takes effect.
  useLeaveScreenWhen(isOff, appNavigation.back);
  return isOff ? (
    <TwoFaDefaultScreen />
  ) : (
    <>
      <CardHeader title={strings["2FA.security.settings2FA"]} onBack={leave}>
        <HelpButton testID="profile_faq_kyc_icon" onPress={() => appNavigation.open("TwoFaIntroduction")} />
      </CardHeader>
      <TwoFaSettingsScreen />
    </>
  );
});

/**
 * A new step of this card needs an entry here under its route kind. The prompts for a one-time
 * code are used as they are; the other four views are the wrappers above.
 */
const STEPS: StepViews<"securityTwoFa"> = {
  LINK_AUTHENTICATOR_ROUTE: Link,
  SHOW_TWO_FA_GENERATED_SECRET_ROUTE: Secret,
  LIST_AUTH_APPS_ROUTE: AuthApps,
  PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE: EnableTwoFa,
  SHOW_TWO_FA_SETTINGS_ROUTE: Settings,
  PROMPT_OTP_TO_CHANGE_TWO_FA_SETTINGS_ROUTE: ChangeTwoFaSettings,
  PROMPT_OTP_TO_DISABLE_TWO_FA_ROUTE: DisableTwoFa,
};

/**
 * The card for two-factor authentication in wide windows. It shows one step at a time. On the phone, most of these
 * steps are separate screens.
 */
export function TwoFaCard() {
  // Besides being `First`, the default screen is also what `Secret` and `Settings` fall back to.
  return (
    <SettingsCard
      card="securityTwoFa"
      steps={STEPS}
      First={TwoFaDefaultScreen}
      lists={["SHOW_TWO_FA_SETTINGS_ROUTE"]}
    />
  );
}
