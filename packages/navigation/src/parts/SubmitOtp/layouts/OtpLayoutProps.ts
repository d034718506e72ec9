import type { ComponentType, ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** The parts of the code prompt, which each layout arranges differently. Parts that aren't needed render nothing. */
export interface OtpLayoutProps {
  titleText: string;
  input: ReactNode;
  helpLink: ReactNode;
  resendButton: ReactNode;
  biometricButton: ReactNode;
  onCancel: () => void;
  appVersion?: string;
  backText?: string;
  InfoBlock?: ComponentType;
  layoutStyle?: StyleProp<ViewStyle>;
}
