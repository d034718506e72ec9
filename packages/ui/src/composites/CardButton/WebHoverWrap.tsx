import type { ComponentType, ReactNode } from "react";
import type { SharedValue } from "react-native-reanimated";

interface Props {
  children: ReactNode;
  onHoverIn?: () => void;
  onHoverOut?: () => void;
  isMouseEnter?: boolean;
  isActiveCursor?: SharedValue<boolean>;
  cursorTranslation?: { x: SharedValue<number>; y: SharedValue<number> };
  showInfo?: SharedValue<boolean>;
  width?: number;
  currentPath?: unknown;
  Container?: ComponentType<{ children: ReactNode }>;
}

/** Only renders its children. The props for hovering have no effect, because the app is made for touch screens. */
export function WebHoverWrap({ children }: Props) {
  return children;
}
