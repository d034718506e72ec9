/*
 * Two phone screens connect a hook that confirms a change with a code to the shared `LimitCode`
 * view. Each gives its hook the route params and a callback that goes back to the limits, while
 * the back button closes the screen towards `ListLimits`.
 */
import { observer } from "mobx-react-lite";
import { closeScreen, type PhoneScreenProps } from "../../../helpers";
import { useCreateLimitWithOtp, useDeleteLimitWithOtp } from "../changes";
import { LimitCode } from "../parts/LimitCode";
import { goBackToLimits } from "../steps";

/** Asks for the code of a new limit, or of a new value for one. */
export const PromptOtpToLimitBinding = observer(function PromptOtpToLimitBinding(
  screen: PhoneScreenProps<"PromptOtpToLimitCreate" | "PromptOtpToLimitUpdate">,
) {
  const { navigation, route } = screen;
  // Creating and updating share this hook, so both routes must carry params of the same shape.
  const confirmation = useCreateLimitWithOtp(route.params, () => goBackToLimits(navigation));
  return <LimitCode {...confirmation} onBack={() => closeScreen(screen, "ListLimits")} />;
});

/**
 * Removal has a component of its own because its params go to the delete hook, not to the one that
 * creates limits.
 */
export const PromptOtpToLimitRemovalBinding = observer(function PromptOtpToLimitRemovalBinding(
  screen: PhoneScreenProps<"PromptOtpToLimitRemoval">,
) {
  const { navigation, route } = screen;
  const confirmation = useDeleteLimitWithOtp(route.params, () => goBackToLimits(navigation));
  return <LimitCode {...confirmation} onBack={() => closeScreen(screen, "ListLimits")} />;
});
