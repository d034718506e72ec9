import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView } from "ui";
import { LimitForm, type LimitFormProps } from "./LimitForm";

/** The phone's page for the value of a limit. */
export const SetLimitScreen = observer(function SetLimitScreen(form: LimitFormProps) {
  return (
    <Page insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }} keyboardAvoiding>
      <LimitForm {...form} />
    </Page>
  );
});

const Page = variance(SafeAreaScrollView)(
  ({ palette }) => ({ root: { flex: 1, backgroundColor: palette.background } }),
  () => ({ contentContainerStyle: { padding: 16 } }),
);
