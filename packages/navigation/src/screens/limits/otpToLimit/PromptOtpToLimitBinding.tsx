import { observer } from "mobx-react-lite";
import { asScreen, useWay } from "../../../way";
import { type LimitRemoval, type NewLimit, useCreateLimitWithOtp, useDeleteLimitWithOtp } from "../changes";
import { LimitCode } from "../parts/LimitCode";

/** Asks for the code of a new limit, or of a new value for one. */
export const PromptOtpToLimitBinding = asScreen(
  observer(function ChangeCode(change: NewLimit) {
    const way = useWay();
    const confirmation = useCreateLimitWithOtp(change, () => way.backTo("ListLimits"));
    return <LimitCode {...confirmation} onBack={way.back} />;
  }),
);

export const PromptOtpToLimitRemovalBinding = asScreen(
  observer(function RemovalCode(removal: LimitRemoval) {
    const way = useWay();
    const confirmation = useDeleteLimitWithOtp(removal, () => way.backTo("ListLimits"));
    return <LimitCode {...confirmation} onBack={way.back} />;
  }),
);
