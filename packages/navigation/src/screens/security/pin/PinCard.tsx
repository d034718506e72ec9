/*
 * Puts the PIN and biometric steps into a single settings card. SettingsCard gets the STEPS table,
 * which maps route kinds to views, and PinSettings as the first view. From there the button opens
 * the check of the old PIN, and NewPin takes the old PIN as a property and leaves the change
 * itself to useChangePin.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BlockTitle, ButtonVariant, SendTwoFaSpinner } from "ui";
import { BodyTag, CardButtonTag, CardHeader, InfoTextTag } from "ui/cards";
import { SettingsCard, StepHeader, type StepViews, useAppNavigation } from "../../../appNavigation";
import { UpdatePinCard } from "../../../parts/PinScreen";
import { BiometricSwitches } from "./BiometricSwitches";
import { EnableTwoFaBiometrics } from "./EnableTwoFaBiometrics";
import { EnableBiometricsPinPrompt, OldPinPrompt } from "./pinPrompts";
import { useChangePin } from "./useChangePin";

/**
 * The card for the PIN and biometrics in wide windows. It shows one step at a time. On the phone, most of these steps
 * are separate screens.
 */
export function PinCard() {
  // STEPS is declared further down, which works because it is read only when the card renders,
  // after the module has been evaluated.
  return <SettingsCard card="securityPin" steps={STEPS} First={PinSettings} />;
}

/**
 * Serves as the first view, as the view of two steps and as the fallback of NewPin, so it must not
 * depend on step parameters.
 */
const PinSettings = observer(function PinSettings() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <>
      <CardHeader title={strings["lgSecureSettingsScreen.pinCardTitle"]} />
      <BodyTag>
        <BlockTitle>{strings["biometricSettings.title"]}</BlockTitle>
        <InfoTextTag withBottom>{strings["biometricSettings.choose"]}</InfoTextTag>
        <BiometricSwitches />
        <BlockTitle style={{ marginTop: 25 }}>
          {strings["lgSecureSettingsScreen.pinCardButtonLabel"]}
        </BlockTitle>
        <CardButtonTag
          testID="change-pin-btn"
          variant={ButtonVariant.Primary}
          title={strings["lgSecureSettingsScreen.pinCardButton"]}
          onPress={() => appNavigation.open("CheckPin")}
        />
        <InfoTextTag style={{ marginTop: 12 }}>
          {strings["lgSecureSettingsScreen.pinCardSubtitle"]}
        </InfoTextTag>
      </BodyTag>
    </>
  );
});

const NewPin = observer(function NewPin({ oldPin = "" }: { oldPin?: string }) {
  const strings = useStrings();
  // The hook runs before the check for a missing PIN because React needs the same hooks on each
  // render. isSaving is taken out for the spinner, and the rest goes to UpdatePinCard.
  const { isSaving, ...props } = useChangePin(oldPin);
  // If a link has opened this step, the old PIN is missing. Show the PIN settings in this case.
  return oldPin === "" ? (
    <PinSettings />
  ) : (
    <>
      <StepHeader title={strings["lgSecureSettingsScreen.pinCardTitle"]} />
      <BodyTag>
        <UpdatePinCard {...props} smallText />
      </BodyTag>
      <SendTwoFaSpinner visible={isSaving} />
    </>
  );
});

/**
 * Must stay below PinSettings and NewPin: both are constants, and reading them before their
 * declaration would throw when the module loads. A successful PIN change has no view of its own
 * here and shows the PIN settings again.
 */
const STEPS: StepViews<"securityPin"> = {
  CHECK_PIN_ROUTE: OldPinPrompt,
  CHECK_BIOMETRICS_PIN_ROUTE: EnableBiometricsPinPrompt,
  PROMPT_OTP_TO_BIOMETRICS_ROUTE: EnableTwoFaBiometrics,
  PROMPT_BIOMETRIC_SETTINGS_ROUTE: PinSettings,
  PROMPT_NEW_PIN_ROUTE: NewPin,
  NOTIFY_ABOUT_SUCCESSFUL_PIN_CHANGE: PinSettings,
};
