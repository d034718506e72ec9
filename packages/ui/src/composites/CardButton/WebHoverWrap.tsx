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

/** Ignores the props for hovering and only renders its children, because phones have no pointer. */
export function WebHoverWrap({ children }: Props) {
  return children;
}
