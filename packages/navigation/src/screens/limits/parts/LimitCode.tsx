/*
 * Shows the code prompt for a limit change by passing the hook's state and the back handler on to
 * `TwoFaCardSetCode` unchanged, adding only the header and title.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { TwoFaCardSetCode } from "../../../parts";
import type { useCreateLimitWithOtp } from "../changes";

type Props = ReturnType<typeof useCreateLimitWithOtp> & { onBack: () => void };

/** The question for the code of a change, in either layout. */
export const LimitCode = observer(function LimitCode(props: Props) {
  const strings = useStrings();
  return (
    <TwoFaCardSetCode
      {...props}
      headerText={strings["promptOtpToUpdateLimitList.back"]}
      titleText={strings["promptOtpToUpdateLimitList.title"]}
    />
  );
});
