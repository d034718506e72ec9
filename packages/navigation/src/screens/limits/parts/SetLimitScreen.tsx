/*
 * Lets the user enter a limit and sends it through `useLimitForm`, which reports back in one of
 * two ways: a code is needed, or the change is done. The period and value live here as local state
 * until they are submitted. Whether `lists` exists decides the layout around the same form: a page
 * without it, a card with it.
 */
import { formatCryptoValue } from "common";
import { variance } from "common/views";
import { type TextKey, useStrings, type WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { BaseSkeleton, Button, ButtonVariant, DecimalInput, FormError, SettingsPage } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { LimitCard } from "../cards/LimitCard";
import { LimitSkeleton } from "../cards/LimitSkeleton";
import { useLimitForm } from "../changes";
import { useLimitNavigation } from "../useLimitNavigation";
import { PERIOD_LABELS, SetLimitTabs } from "./SetLimitTabs";

interface Props {
  walletId: string;
  initialPeriod: WalletLimitPeriod;
  initialValue?: string;
  /** Lets the user choose the period. On the phone, they can only do so for a wallet's first limit. */
  canChoosePeriod?: boolean;
  /** Shown above the fields. */
  Warning?: ReactNode;
  submitText: TextKey;
  codeScreen: "PromptOtpToLimitCreate" | "PromptOtpToLimitUpdate";
}

/** The form for a new or changed limit, as a page on the phone or inside the card in wide windows. */
export const SetLimitScreen = observer(function SetLimitScreen({
  walletId,
  initialPeriod,
  initialValue,
  canChoosePeriod = false,
  Warning,
  submitText,
  codeScreen,
}: Props) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { lists, leaveAfterChange } = useLimitNavigation();
  const { crypto, hasLimits, isSending, error, resetError, onSubmit } = useLimitForm({
    walletId,
    // The change becomes the parameters of the code screen, so that screen can send it again
    // together with the code.
    onCodeNeeded: (change) => appNavigation.open(codeScreen, change),
    onDone: leaveAfterChange,
  });
  // The initial props only count at the first render. Later changes to them don't overwrite what
  // the user has chosen or typed.
  const [period, setPeriod] = useState(initialPeriod);
  // May be `undefined`. `Number(undefined)` is `NaN`, which isn't above 0, so the button stays
  // disabled for a missing value just as it does for "0".
  const [value, setValue] = useState(initialValue);
  const periodLabel = PERIOD_LABELS[period];
  const form = (
    <Fields>
      {Warning}
      {canChoosePeriod && (lists || !hasLimits) && <SetLimitTabs period={period} onTabPress={setPeriod} />}
      {crypto ? (
        <DecimalInput
          autoFocus
          testID="limit-input"
          label={`${strings["limitsSettingsScreen.inputLabel"]} (${strings[periodLabel]})`}
          placeholder={`${formatCryptoValue(0, crypto.fractionDigits)} ${crypto.code}`}
          fractionDigits={crypto.fractionDigits}
          value={value}
          onChangeDecimal={(next) => {
            // An error refers to the value that was sent, so it goes away as soon as the user
            // edits the field.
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
  if (!lists) {
    return <SettingsPage keyboardAvoiding>{form}</SettingsPage>;
  }
  // The card needs the currency for its heading, so the whole card waits for it. On the phone,
  // only the input is replaced by a placeholder.
  return crypto ? (
    <LimitCard
      title={strings["limitsSettingsScreen.setLimit"]}
      currency={{ code: crypto.code, name: crypto.code }}
    >
      {form}
    </LimitCard>
  ) : (
    <LimitSkeleton />
  );
});

/**
 * The form grows to the full height, which lets the automatic top margin push the button to the
 * bottom.
 */
const Fields = variance(View)(() => ({ root: { flexGrow: 1, gap: 15 } }));
