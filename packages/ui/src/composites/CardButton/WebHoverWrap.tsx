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

/** Where a pointer can hover, its place is told. The phone has none. */
export function WebHoverWrap({ children }: Props) {
  return children;
}
