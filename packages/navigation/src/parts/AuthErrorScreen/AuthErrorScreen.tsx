import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { Text, View, type ViewStyle } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  CenteredCardLayout,
  SafeAreaInset,
  SafeAreaLayout,
  ScrollView,
  useIsDimensions,
} from "ui";
import { ArrowLeftSvg } from "ui/icons";
import { ErrorNotice } from "./ErrorNotice";

export interface AuthErrorScreenProps {
  appVersion: string;
  errorMessage: string;
  errorDescription?: string;
  /** Technical details. */
  errorContent?: string;
  cancelText: string;
  onCancel: () => void;
  onBack: () => void;
  /** What the way back does, where it does more than that. */
  backLabel?: string;
  /** Nothing is wrong, the user just has to wait. There is no way back then. */
  isMaintenance?: boolean;
  nextText?: string;
  onNext?: () => void;
  LogButton?: ComponentType;
}

/** An error that stands in the way of the whole app. */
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
        <TopRow appVersion={appVersion} onBack={isMaintenance ? undefined : onBack} backLabel={backLabel} />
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

const TopRow = observer(function TopRow({
  appVersion,
  onBack,
  backLabel,
}: Pick<AuthErrorScreenProps, "appVersion" | "backLabel"> & { onBack?: () => void }) {
  const strings = useStrings();
  return (
    <Row>
      {onBack && (
        <TouchableOpacity
          onPress={onBack}
          hitSlop={15}
          accessibilityLabel={backLabel || strings["GoBack.text"]}
        >
          <BackIcon />
        </TouchableOpacity>
      )}
      <Version>v{appVersion}</Version>
    </Row>
  );
});

const Row = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", minHeight: 54, paddingHorizontal: 15 },
}));

const BackIcon = variance(ArrowLeftSvg)(
  () => ({ root: {} }),
  ({ palette }) => ({ color: palette.uiMain }),
);

const Version = variance(Text)(({ palette }) => ({
  root: { marginLeft: "auto", fontSize: 13, lineHeight: 16, color: palette.uiMain },
}));

const Buttons = variance(SafeAreaLayout)(({ mediaQuery }) => ({
  root: {
    gap: 10,
    padding: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: "100%", maxWidth: 345 } }),
  },
}));
