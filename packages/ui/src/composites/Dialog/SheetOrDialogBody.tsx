import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { EXTRA_BOTTOM_OFFSET, useIsDimensions } from "../../theme";
import { SafeAreaInset, SafeAreaScrollView } from "../layouts";

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a `SheetOrDialog` holds, clear of the phone's lower edge. Enlarged texts may need more room than there is. */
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
