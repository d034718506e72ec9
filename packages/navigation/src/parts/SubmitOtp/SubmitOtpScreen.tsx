import { TouchableOpacity, variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { type StyleProp, Text, View, type ViewStyle } from "react-native";
import { Button, ButtonVariant, SendTwoFaSpinner, VerificationCodeInput } from "ui";
import { FingerprintSvg } from "ui/icons";
import { getOtpLayoutComponent } from "./layouts";
import { CODE_LENGTH } from "./OtpInputState";
import { MODAL, type OtpLayout, SWITCH_SCREEN } from "./otpLayout";
import { ButtonBox, ResendButton } from "./ResendButton";
import { useOneTimeCodeInput } from "./useOneTimeCodeInput";

export interface SubmitOtpScreenProps {
  layout?: OtpLayout;
  titleText: string;
  /** Returns the error message of the last attempt, as Markdown. */
  getError: () => string | undefined;
  resetError: () => void;
  /** Called with every complete code, even if an earlier one is still being checked. */
  onSubmit: (code: string) => unknown;
  isSending?: boolean;
  onCancel: () => void;
  /** Requests another code. Omit it if the codes aren't sent to the user, such as those of an authenticator app. */
  onTwoFaResendCode?: () => unknown;
  /** Seconds until the user can request another code. */
  resendCodeInterval?: number;
  resetInterval?: () => void;
  showBiometricButton?: boolean;
  onBiometricPress?: () => unknown;
  /** Submits a code that the user has copied in another app, and clears anything else from the clipboard. */
  isRequestCodeFromClipboard?: boolean;
  InfoBlock?: ComponentType;
  /** Called when the user presses a link in the error. */
  onLinkPress?: (link: string) => void;
  appVersion?: string;
  backText?: string;
  layoutStyle?: StyleProp<ViewStyle>;
}

const PLACEHOLDER = "0".repeat(CODE_LENGTH);

/** Asks for a one-time code. The parent decides what the code is used for. */
export const SubmitOtpScreen = observer(function SubmitOtpScreen({
  layout,
  getError,
  resetError,
  onSubmit,
  isSending = false,
  onTwoFaResendCode,
  resendCodeInterval,
  resetInterval,
  showBiometricButton = false,
  onBiometricPress,
  isRequestCodeFromClipboard = false,
  onLinkPress,
  ...frameProps
}: SubmitOtpScreenProps) {
  const { location } = useRoot();
  const strings = useStrings();
  const { code, inputRef } = useOneTimeCodeInput({ onSubmit, isCopied: isRequestCodeFromClipboard });
  const type = (text: string) => {
    if (code.type(text) && getError()) {
      resetError();
    }
  };
  const Frame = getOtpLayoutComponent(layout);
  return (
    <>
      <Frame
        {...frameProps}
        input={
          <View>
            <VerificationCodeInput
              inputRef={inputRef}
              maxLength={CODE_LENGTH}
              getPlaceholder={() => PLACEHOLDER}
              getValue={code.getCode}
              setValue={type}
              getError={getError}
              onFocus={code.clear}
              onLinkPress={onLinkPress}
            />
          </View>
        }
        helpLink={
          <HelpLink
            accessibilityRole="link"
            hitSlop={10}
            onPress={() => void location.open(urlLinks.whatIs2FaAuthentication)}
          >
            <HelpText isOnDim={layout === MODAL}>{strings["2fa.link.howToUse"]}</HelpText>
          </HelpLink>
        }
        resendButton={
          onTwoFaResendCode && (
            <ResendButton
              onPress={onTwoFaResendCode}
              interval={resendCodeInterval}
              resetInterval={resetInterval}
              isNarrow={layout === SWITCH_SCREEN}
            />
          )
        }
        biometricButton={
          showBiometricButton && (
            <ButtonBox>
              <Button
                variant={ButtonVariant.PrimaryLight}
                Icon={FingerprintSvg}
                title={strings["twoFactorScreen.biometric"]}
                onPress={onBiometricPress}
              />
            </ButtonBox>
          )
        }
      />
      <SendTwoFaSpinner visible={isSending} />
    </>
  );
});

const HelpLink = variance(TouchableOpacity)(() => ({ root: { alignSelf: "center" } }));

const HelpText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 16, lineHeight: 20, textAlign: "center", color: palette.info },
  isOnDim: { color: palette.whitey },
}));
