import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { EXTRA_BOTTOM_OFFSET, useIsDimensions } from "../../theme";
import { SafeAreaInset, SafeAreaScrollView } from "../layouts";

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The content of a `SheetOrDialog`. It scrolls, because enlarged texts may not fit. On phones, it leaves the safe area
 * at the bottom free.
 */
export const SheetOrDialogBody = observer(function SheetOrDialogBody({ style, children }: Props) {
  const isWide = useIsDimensions("lg");
  return (
    <SafeAreaScrollView
      insets={isWide ? SafeAreaInset.NONE : SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      contentContainerStyle={style}
    >
      {children}
    </SafeAreaScrollView>
  );
});
