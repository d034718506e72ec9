import type { ComponentType, ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** The parts of the screen, for a frame to put in their places. What is not due draws nothing. */
export interface OtpFrameProps {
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
