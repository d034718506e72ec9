/*
 * Connects the code prompt to the two kinds of change, creating and removing a limit. Each card
 * takes the state of the prompt from its hook, adds where "back" leads, and passes both to
 * `LimitOtpCard`, which adds the texts. The bindings at the end wrap two of these cards for use as
 * routes.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation, withRouteParams } from "../../../appNavigation";
import { TwoFaCardSetCode } from "../../../parts";
import { type LimitRemoval, type NewLimit, useCreateLimitWithOtp, useDeleteLimitWithOtp } from "../changes";
import { useLimitNavigation } from "../useLimitNavigation";

/** Asks for the one-time code that confirms a new or changed limit. */
export const LimitChangeOtpCard = observer(function LimitChangeOtpCard({
  onBack,
  ...change
}: NewLimit & { onBack?: () => void }) {
  const appNavigation = useAppNavigation();
  const { leaveAfterChange } = useLimitNavigation();
  return (
    <LimitOtpCard
      {...useCreateLimitWithOtp(change, leaveAfterChange)}
      onBack={onBack ?? appNavigation.back}
    />
  );
});

/**
 * Asks for the code that confirms a new limit, in a card of the wide layout. The back button opens the form for the
 * limit again.
 */
export const NewLimitOtpCard = observer(function NewLimitOtpCard(change: NewLimit) {
  const appNavigation = useAppNavigation();
  const { walletId, period, limit } = change;
  // Without a known wallet there is no currency to open the form with. `onBack` is then
  // `undefined`, and `LimitChangeOtpCard` falls back to plain back navigation.
  const currency = useRoot().walletStore.getWalletById(walletId)?.currency;
  return (
    <LimitChangeOtpCard
      {...change}
      onBack={
        currency
          ? () => appNavigation.open("PromptNewLimit", { walletId, currency, period, limit })
          : undefined
      }
    />
  );
});

export const LimitRemovalOtpCard = observer(function LimitRemovalOtpCard(removal: LimitRemoval) {
  const appNavigation = useAppNavigation();
  const { lists, leave, leaveAfterChange } = useLimitNavigation();
  // The arrow function drops any argument, so a removal leads to the lists of wallets and not to
  // the limits of one wallet.
  const confirmation = useDeleteLimitWithOtp(removal, () => leaveAfterChange());
  return (
    <LimitOtpCard
      {...confirmation}
      onBack={lists ? () => leave(lists.getLimit(removal.limitId)) : appNavigation.back}
    />
  );
});

export const PromptOtpToLimitBinding = withRouteParams(LimitChangeOtpCard);
export const PromptOtpToLimitRemovalBinding = withRouteParams(LimitRemovalOtpCard);

/**
 * Defined after its users, which works because they only read it when they render.
 */
const LimitOtpCard = observer(function LimitOtpCard(
  code: ReturnType<typeof useCreateLimitWithOtp> & { onBack: () => void },
) {
  const strings = useStrings();
  return (
    <TwoFaCardSetCode
      {...code}
      headerText={strings["promptOtpToUpdateLimitList.back"]}
      titleText={strings["promptOtpToUpdateLimitList.title"]}
    />
  );
});
