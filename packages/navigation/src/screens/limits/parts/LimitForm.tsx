import { formatCryptoValue } from "common";
import { variance } from "common/views";
import { type CurrencyDescription, type TextKey, useStrings, type WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { BaseSkeleton, Button, ButtonVariant, DecimalInput, FormError } from "ui";
import { useKeepTyped } from "../../../way";
import { PERIOD_LABELS, SetLimitTabs } from "./SetLimitTabs";

/** What a new limit has other than a change. */
export interface LimitFormTexts {
  initialPeriod: WalletLimitPeriod;
  initialValue?: string;
  /** Stands above the fields. */
  Warning?: ReactNode;
  submitText: TextKey;
}

export interface LimitFormProps extends LimitFormTexts {
  /** Of the wallet. Nothing until it is loaded. */
  crypto?: CurrencyDescription;
  /** Lets the user choose the period. */
  periodTabsShown?: boolean;
  error?: string;
  resetError: () => void;
  isSending: boolean;
  onSubmit: (value: string, period: WalletLimitPeriod) => void;
  /** Writes into the route what the form is to begin with in the other layout. */
  keep: (typed: { limit?: string; period: WalletLimitPeriod }) => void;
}

/** Asks for the value of a limit. */
export const LimitForm = observer(function LimitForm({
  crypto,
  initialPeriod,
  initialValue,
  Warning,
  periodTabsShown = false,
  submitText,
  error,
  resetError,
  isSending,
  onSubmit,
  keep,
}: LimitFormProps) {
  const strings = useStrings();
  const [period, setPeriod] = useState(initialPeriod);
  const [value, setValue] = useState(initialValue);
  const periodLabel = PERIOD_LABELS[period];
  useKeepTyped(() => keep({ limit: value, period }));
  return (
    <Fields>
      {Warning}
      {periodTabsShown && <SetLimitTabs period={period} onTabPress={setPeriod} />}
      {crypto ? (
        <DecimalInput
          autoFocus
          testID="limit-input"
          label={`${strings["limitsSettingsScreen.inputLabel"]} (${strings[periodLabel]})`}
          placeholder={`${formatCryptoValue(0, crypto.fractionDigits)} ${crypto.code}`}
          // Half a coin is a limit all the same where there are only whole ones.
          fractionDigits={crypto.fractionDigits || 1}
          value={value}
          onChangeDecimal={(next) => {
            resetError();
            setValue(next);
          }}
        />
      ) : (
        <BaseSkeleton height={50} />
      )}
      <FormError>{error}</FormError>
      <Button
        variant={ButtonVariant.Primary}
        title={strings[submitText]}
        testID="enable-limit-btn"
        style={{ marginTop: "auto" }}
        disabled={!(Number(value) > 0)}
        isLoading={isSending}
        onPress={() => value && onSubmit(value, period)}
      />
    </Fields>
  );
});

const Fields = variance(View)(() => ({ root: { flexGrow: 1, gap: 15 } }));
