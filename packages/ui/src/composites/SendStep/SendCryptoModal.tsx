/*
 * Wraps the content of a step in a `PageCard` and puts a footer below it with the error, the step
 * counter, the notice about the missing fee and the button, in this order. It keeps no state: the
 * caller owns the step numbers, the validity and the loading state, and learns about a press
 * through `onSubmit`. Props that it doesn't use itself go to the `PageCard`.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { ButtonIconPosition, FormError } from "../../controls";
import { ArrowRightBigSVG } from "../../icons";
import { useIsDimensions } from "../../theme";
import { PageButton, PageCard, type PageCardProps, PageFooter } from "../page";
import { NoCommissionNotice } from "./NoCommissionNotice";

interface Props extends PageCardProps {
  children: ReactNode;
  stepCurrent?: number;
  stepTotal?: number;
  /** Whether the user has opened this step only to change a value. If so, the step counter is hidden. */
  isEditable: boolean;
  /**
   * A non-empty error also disables the button, even if `disabled` is false.
   */
  error?: string;
  disabled?: boolean;
  isLoading?: boolean;
  onSubmit: () => void;
  /**
   * Called while rendering, so the step renders again when an observable that it reads changes.
   */
  getHasNoCommission?: () => boolean;
  navigateButtonText?: string;
}

/** One step of sending, with the button that completes it. */
export const SendCryptoModal = observer(function SendCryptoModal({
  children,
  stepCurrent,
  stepTotal,
  isEditable,
  error,
  disabled = false,
  isLoading,
  onSubmit,
  getHasNoCommission,
  navigateButtonText,
  ...others
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  // Both numbers are needed. They are compared with `undefined`, so a 0 would still be shown.
  const hasCounter = !isEditable && !isWide && stepCurrent !== undefined && stepTotal !== undefined;
  return (
    <PageCard {...others}>
      {children}
      <PageFooter>
        <FormError>{error}</FormError>
        {hasCounter && (
          <Counter>
            {strings["sendCrypto.step"]} {stepCurrent}/{stepTotal}
          </Counter>
        )}
        {getHasNoCommission?.() && <NoCommissionNotice />}
        <PageButton
          testID="commission-submit-btn"
          title={navigateButtonText ?? strings["sendCrypto.nextButton"]}
          Icon={ArrowRightBigSVG}
          iconPosition={ButtonIconPosition.Right}
          disabled={disabled || Boolean(error)}
          isLoading={isLoading}
          onPress={onSubmit}
        />
      </PageFooter>
    </PageCard>
  );
});

const Counter = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), textAlign: "center", color: palette.textPrimary },
}));
