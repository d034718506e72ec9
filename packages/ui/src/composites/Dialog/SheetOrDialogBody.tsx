import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { EXTRA_BOTTOM_OFFSET, useIsDimensions } from "../../theme";
import { SafeAreaInset, SafeAreaLayout } from "../layouts";

type Props = Omit<ComponentProps<typeof SafeAreaLayout>, "insets" | "extra">;

/** What a `SheetOrDialog` holds, clear of the phone's lower edge. */
export const SheetOrDialogBody = observer(function SheetOrDialogBody(props: Props) {
  const isWide = useIsDimensions("lg");
  return (
    <SafeAreaLayout
      insets={isWide ? SafeAreaInset.NONE : SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      {...props}
    />
  );
});
