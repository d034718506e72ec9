/*
 * Draws the source or the target side of the exchange, depending on the kind it gets. It first
 * picks the matching currency, precision, maximum and handlers from the form, then passes them to
 * one shared decimal input. Typed amounts go straight to the state, which supplies the displayed
 * value in turn. Until the currency is known, a skeleton takes the place of the input.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { View } from "react-native";
import { BaseSkeleton, CurrencyCircleLogo, DecimalInput, InputVariant } from "ui";
import { CurrencySelectButton, MaximumAmount } from "../../../parts";
import { ValueKind } from "./ExchangeFormBindingState";
import type { ExchangeForm } from "./usePromptExchangeReceiptContainer";

interface Props {
  form: ExchangeForm;
  kind: ValueKind;
  /**
   * If this is empty or absent, the upper skeleton bar is made transparent but not removed, so it
   * still takes up its height.
   */
  label?: string;
  /** Part of the test ids in the wide layout. */
  direction?: string;
}

/**
 * Used until the currency's own precision is known. A currency with 0 decimals keeps its 0,
 * because only a missing value falls back to this.
 */
const MAX_FRACTION_DIGITS = 8;

/** One side of the exchange, with its amount, its currency and the largest possible amount. */
export const ExchangeInput = observer(function ExchangeInput({ form, kind, label, direction = "" }: Props) {
  const strings = useStrings();
  const { state, onCurrencyFromPress, onCurrencyToPress } = form;
  const isSource = kind === ValueKind.From;
  const code = isSource ? state.walletFrom?.currency : state.currencyTo;
  const digits = (isSource ? state.cryptoFrom : state.cryptoTo)?.decimals ?? MAX_FRACTION_DIGITS;
  // The source maximum is shown at all times, the target maximum only while the state has a price.
  // Pressing either one calls the same enterMax.
  const maximum = isSource ? state.maxValueFrom : state.maxValueTo;
  const onCurrencyPress = isSource ? onCurrencyFromPress : onCurrencyToPress;
  // Only the side that state.kind names is marked. With an error and the kind From, the source
  // turns red and the target keeps its default look.
  const hasError = state.kind === kind && state.error !== undefined;

  // Logo and Currency are passed as component types. React remounts a component whose type
  // changes, so they are memoized and only change with the values they show.
  const Logo = useCallback(() => <CurrencyCircleLogo code={code ?? ""} size={30} />, [code]);
  const Currency = useCallback(
    () => (
      <CurrencySelectButton
        testID={`exchange-${direction}-currency`}
        currencyCode={code ?? ""}
        hasError={hasError}
        onPress={onCurrencyPress}
      />
    ),
    [direction, code, hasError, onCurrencyPress],
  );
  return (
    <View>
      {code === undefined ? (
        <>
          <BaseSkeleton width={110} height={16} gap={5} style={!label && { opacity: 0 }} />
          <BaseSkeleton height={50} />
        </>
      ) : (
        <DecimalInput
          testID={`exchange-${direction}-input`}
          label={label}
          accessibilityLabel={strings[isSource ? "exchangeCrypto.from.label" : "exchangeCrypto.to.label"]}
          placeholder={
            strings[isSource ? "exchangeCrypto.from.placeholder" : "exchangeCrypto.to.placeholder"]
          }
          variant={hasError ? InputVariant.Error : InputVariant.Default}
          Icon={Logo}
          iconBackgroundShown={false}
          iconStyle={{ padding: 9, paddingRight: 9 }}
          Slot={Currency}
          fractionDigits={digits}
          value={isSource ? state.valueFrom : state.valueTo}
          onChangeDecimal={isSource ? state.changeValueFrom : state.changeValueTo}
        />
      )}
      {(isSource || !state.hasNoPrice) && (
        <MaximumAmount
          testID={isSource ? "max_amount_from" : "max_amount_to"}
          label={
            strings[
              state.maxRestrictedByWalletLimit
                ? "exchangeCrypto.enterMaxWithLimitRestriction"
                : "exchangeCrypto.enterMax"
            ]
          }
          amount={maximum}
          decimals={digits}
          code={code}
          onPress={state.enterMax}
        />
      )}
    </View>
  );
});
