import { LG_BREAKPOINT } from "common";
import { ScrollView, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import type { ViewStyle } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  CenteredCardLayout,
  SafeAreaInset,
  SafeAreaLayout,
  useIsDimensions,
} from "ui";
import { BackAndVersionRow } from "../BackAndVersionRow";
import { ErrorNotice } from "./ErrorNotice";

export interface AuthErrorScreenProps {
  appVersion: string;
  errorMessage: string;
  errorDescription?: string;
  /** Technical details of the error. */
  errorContent?: string;
  cancelText: string;
  onCancel: () => void;
  onBack: () => void;
  /** The label of the back button for screen readers. Set this if the button does more than go back. */
  backLabel?: string;
  /** Whether the server is down for maintenance. The back button is hidden then, because the user only has to wait. */
  isMaintenance?: boolean;
  nextText?: string;
  onNext?: () => void;
  LogButton?: ComponentType;
}

/** A full-screen error that keeps the user from using the app. */
export const AuthErrorScreen = observer(function AuthErrorScreen({
  appVersion,
  errorMessage,
  errorDescription,
  errorContent,
  cancelText,
  onCancel,
  onBack,
  backLabel,
  isMaintenance = false,
  nextText,
  onNext,
  LogButton,
}: AuthErrorScreenProps) {
  const isWide = useIsDimensions("lg");
  return (
    <CenteredCardLayout
      appVersion={appVersion}
      onBackPress={onBack}
      backLabel={backLabel}
      hideBackButton={isMaintenance}
    >
      {!isWide && (
        <BackAndVersionRow
          appVersion={appVersion}
          onBack={isMaintenance ? undefined : onBack}
          backLabel={backLabel}
        />
      )}
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <ErrorNotice
          title={errorMessage}
          description={errorDescription}
          content={errorContent}
          isMaintenance={isMaintenance}
        />
      </ScrollView>
      <Buttons insets={SafeAreaInset.BOTTOM} extra={{ bottom: 15 }}>
        {LogButton && <LogButton />}
        <Button
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          title={cancelText}
          onPress={onCancel}
        />
        {nextText && onNext && (
          <Button
            variant={ButtonVariant.Primary}
            color={ButtonColor.Secondary}
            title={nextText}
            onPress={onNext}
          />
        )}
      </Buttons>
    </CenteredCardLayout>
  );
});

const Buttons = variance(SafeAreaLayout)(({ mediaQuery }) => ({
  root: {
    gap: 10,
    padding: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: "100%", maxWidth: 345 } }),
  },
}));
