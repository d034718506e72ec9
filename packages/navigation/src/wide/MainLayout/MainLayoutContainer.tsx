import type { ScreenName } from "core";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { WidePageProps } from "../../helpers";

interface Props extends WidePageProps<ScreenName> {
  /** No sign-in is due. */
  isReady: boolean;
  children: ReactNode;
}

export function MainLayoutContainer({ children }: Props) {
  return <View style={{ flex: 1 }}>{children}</View>;
}
