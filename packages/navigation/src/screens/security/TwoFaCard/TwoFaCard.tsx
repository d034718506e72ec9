/*
 * Shows the two-factor card of the wide settings and picks the view for the step that is open.
 * SecurityCard hands the current step, or nothing, to TwoFaStep, which reads the account and
 * chooses in two rounds: first the steps for linking a provider, which work without two-factor
 * authentication, then the steps that are reached only after it has been seen on. Once the account
 * is there, anything else ends at the default screen.
 */
import { CommonActions, useNavigation } from "@react-navigation/native";
import { TwoFaProviderKind } from "api";
import { type Route, RouteKind, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { CardHeader, HelpButton } from "ui/cards";
import { getLinkAuthenticatorTitle, LinkAuthenticator } from "../LinkAuthenticator";
import { ChangeTwoFaSettings } from "../PromptOtpToChangeTwoFaSettings";
import { DisableTwoFa } from "../PromptOtpToDisableTwoFa";
import { EnableTwoFa } from "../PromptOtpToEnableTwoFa";
import { TwoFaSecretScreen } from "../ShowTwoFaGenerateSecret";
import { TwoFaSettingsScreen } from "../ShowTwoFaSettings";
import { SecurityCard, useSecuritySteps } from "../steps";
import { TwoFaCardAuthenticatorView } from "./TwoFaCardAuthenticatorView";
import { TwoFaDefaultScreen } from "./TwoFaDefaultScreen";

/**
 * The help button of the linking step looks up its link here by provider kind, so a new kind needs
 * an entry too.
 */
const HOW_TO_LINK = {
  [TwoFaProviderKind.Common]: urlLinks.howToEnableGoogleAuthenticator,
  [TwoFaProviderKind.Telegram]: urlLinks.howToEnableTelegramAuthenticator,
  [TwoFaProviderKind.Akm]: urlLinks.howToEnableAppleAuthenticator,
};

/** Two-factor authentication in the wide settings: the steps that are screens on the phone. */
export function TwoFaCard() {
  return (
    <SecurityCard card="focusedTwoFa" lists={LISTS}>
      {(step) => <TwoFaStep step={step} />}
    </SecurityCard>
  );
}

const LISTS: readonly Route["kind"][] = [RouteKind.SHOW_TWO_FA_SETTINGS_ROUTE];

const TwoFaStep = observer(function TwoFaStep({ step }: { step?: Route }) {
  const { accountStore, location, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const navigation = useNavigation();
  const steps = useSecuritySteps();
  const leave = () => steps.leave("focusedTwoFa");
  const { account } = accountStore;
  // A step that switches it off sees to what comes next.
  const wasOn = useRef(false);
  // Turns true on the first render that sees two-factor authentication on and stays true while the
  // component is mounted. When the account goes from on to off, DisableTwoFa therefore keeps its
  // place instead of giving way to the default screen. A missing account counts as off.
  wasOn.current ||= account?.tfa ?? false;

  switch (step?.kind) {
    case RouteKind.LINK_AUTHENTICATOR_ROUTE: {
      const { providerKind = TwoFaProviderKind.Common } = { ...step.params };
      return (
        <>
          <CardHeader title={getLinkAuthenticatorTitle(strings, { providerKind })} onBack={leave}>
            <HelpButton
              testID="secure_tfa_faq_icon"
              onPress={() => void location.open(HOW_TO_LINK[providerKind])}
            />
          </CardHeader>
          <LinkAuthenticator {...step.params} />
        </>
      );
    }
    case RouteKind.PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE:
      return <EnableTwoFa {...step.params} />;
    case RouteKind.SHOW_TWO_FA_GENERATED_SECRET_ROUTE:
      // Once two-factor authentication is on, the default screen takes the place of the key. The
      // case for PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE has no such check, so EnableTwoFa stays mounted
      // when the account switches to on.
      return account?.tfa ? (
        <TwoFaDefaultScreen />
      ) : (
        <>
          <CardHeader title={strings["lgSecureSettingsScreen.twoFACardTitle"]} onBack={leave} />
          <TwoFaSecretScreen
            providerKind={step.params?.providerKind ?? TwoFaProviderKind.Common}
            goToAuth={() => navigation.dispatch(CommonActions.setParams({ focusedTwoFa: AUTH_APPS }))}
          />
        </>
      );
    case RouteKind.LIST_AUTH_APPS_ROUTE:
      return (
        <TwoFaCardAuthenticatorView
          onBack={() => steps.open("LinkAuthenticator", { providerKind: TwoFaProviderKind.Common })}
        />
      );
  }
  if (!wasOn.current) {
    // With a step but no account yet, draw nothing, because it is still open whether the step
    // applies. If the account then arrives with two-factor authentication on, the second switch
    // shows the step.
    return account || !step ? <TwoFaDefaultScreen /> : null;
  }
  switch (step?.kind) {
    case RouteKind.SHOW_TWO_FA_SETTINGS_ROUTE:
      return (
        <>
          <CardHeader
            title={strings["2FA.security.settings2FA"]}
            onBack={() =>
              twoFaSettingsState.isEdited
                ? navigation.dispatch(CommonActions.navigate("TwoFaSettingsConfirmation"))
                : leave()
            }
          >
            <HelpButton
              testID="profile_faq_kyc_icon"
              onPress={() => navigation.dispatch(CommonActions.navigate("TwoFaIntroduction"))}
            />
          </CardHeader>
          <TwoFaSettingsScreen />
        </>
      );
    case RouteKind.PROMPT_OTP_TO_CHANGE_TWO_FA_SETTINGS_ROUTE:
      return <ChangeTwoFaSettings {...step.params} />;
    case RouteKind.PROMPT_OTP_TO_DISABLE_TWO_FA_ROUTE:
      return <DisableTwoFa {...step.params} />;
    default:
      return <TwoFaDefaultScreen />;
  }
});

/**
 * Put into the focusedTwoFa parameter by goToAuth, which leads to the list of authenticator apps.
 * Going back from there opens the linking step for the common provider.
 */
const AUTH_APPS: Route = { kind: RouteKind.LIST_AUTH_APPS_ROUTE };
