/*
 * Draws the card for one limit period. The upper part shows the active limit or says that none is
 * set, and a lower part appears only while a new value is waiting. The card changes nothing
 * itself: its buttons call the handlers in `actions` with the limit concerned, and for removals
 * also with the kind of removal. Pending changes decide which buttons exist, since a waiting value
 * or a pending removal hides the edit and delete buttons and leaves only ways to cancel. Amounts
 * arrive as strings and become numbers just for the percentage behind the colour.
 */
import type { WalletLimit } from "api";
import { formatCryptoValue } from "common";
import { useTheme, variance } from "common/views";
import {
  type CurrencyDescription,
  LimitRemovalAction,
  type TextKey,
  useStrings,
  WalletLimitPeriod,
} from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Button, ButtonVariant, Heading, MoneyText } from "ui";
import { computeRemainingLimitPercent, mapLimitValueToColor } from "./remainingLimit";
import { useComputeEndPeriodLimitTime, useDiffFormattedTime } from "./timeLeft";
import { WalletLimitProgressBar } from "./WalletLimitProgressBar";

export interface LimitInfoActions {
  /** Called when the user wants to set a limit for a period that has none. */
  onCreatePress(period: WalletLimitPeriod): void;
  /**
   * Called with the active limit, and only while no new value is waiting and no removal is
   * pending. `createLimitInfoActions` hands its period and amount on to the form.
   */
  onChangePress(limit: WalletLimit): void;
  /**
   * Called when the user wants to remove a limit, cancel a new value that doesn't apply yet, or cancel the removal of a
   * limit.
   */
  onRemovalPress(limit: WalletLimit, action: LimitRemovalAction): void;
}

/**
 * The two limits are independent of each other. With only `newLimit`, the upper part says that no
 * limit is set but offers no button to create one, because a value is already on its way.
 */
interface Props {
  period: WalletLimitPeriod;
  currency: CurrencyDescription;
  /** The active limit. */
  limit?: WalletLimit;
  /** The limit that will replace the active one. */
  newLimit?: WalletLimit;
  actions: LimitInfoActions;
}

/**
 * The `Record` type demands an entry for each period, so a period added to the enum doesn't
 * compile until it has both titles.
 */
const TITLES: Record<WalletLimitPeriod, { title: TextKey; newTitle: TextKey }> = {
  [WalletLimitPeriod.Daily]: {
    title: "limitsSettingsScreen.limitDailyInfo",
    newTitle: "limitsSettingsScreen.limitDailyInfoNew",
  },
  [WalletLimitPeriod.Monthly]: {
    title: "limitsSettingsScreen.limitMonthlyInfo",
    newTitle: "limitsSettingsScreen.limitMonthlyInfoNew",
  },
};

/**
 * Shows a wallet's daily or monthly limit: how much of it is used, how much time is left, and what will change.
 */
export const LimitInfo = observer(function LimitInfo({ period, currency, limit, newLimit, actions }: Props) {
  const strings = useStrings();
  const { title, newTitle } = TITLES[period];
  // Without an active limit the bar gets 0 of 0. That counts as fully used, so it is drawn 1
  // percent wide in the neutral colour instead of dividing by zero.
  return (
    <Frame>
      <Part tinted={newLimit !== undefined}>
        <Title>{strings[title]}</Title>
        {limit ? (
          <ActiveLimit
            period={period}
            currency={currency}
            limit={limit}
            canChange={!newLimit}
            actions={actions}
          />
        ) : (
          <>
            <Figures danger>{strings["limitsSettingsScreen.limitUnset"]}</Figures>
            <WalletLimitProgressBar total="0" value="0" />
            {!newLimit && (
              <Button
                variant={ButtonVariant.Primary}
                title={strings["currencyLimitScreen.changeButton"]}
                onPress={() => actions.onCreatePress(period)}
              />
            )}
          </>
        )}
      </Part>
      {newLimit && (
        <Part>
          <LimitNewInfo
            title={strings[newTitle]}
            limit={newLimit}
            currency={currency}
            onCancel={() =>
              actions.onRemovalPress(newLimit, LimitRemovalAction.DeleteWaitingForActivationLimit)
            }
          />
        </Part>
      )}
    </Frame>
  );
});

/**
 * `Required` takes `undefined` out of the type of `limit`, so the caller has to check that there
 * is one. A pending removal and a waiting new value can occur together; then the button to keep
 * the limit stays while edit and delete are gone.
 */
const ActiveLimit = observer(function ActiveLimit({
  period,
  currency: { fractionDigits },
  limit,
  canChange,
  actions,
}: Required<Pick<Props, "period" | "currency" | "limit" | "actions">> & { canChange: boolean }) {
  const strings = useStrings();
  const theme = useTheme();
  // The hook reads the clock during rendering, and the function it returns only formats with that
  // time. The text therefore changes when this component renders again.
  const getTimeLeft = useComputeEndPeriodLimitTime();
  const { accrued, deleted_at } = limit;
  // This is the share that is left, although the coloured figure is the amount used. With a limit
  // of 2 and 0.5 used, it is 75, which gives the success colour. The progress bar does the same
  // calculation, so both have the same colour.
  const percent = computeRemainingLimitPercent(Number(limit.limit), Number(accrued));
  return (
    <>
      <Figures>
        <Figures style={{ color: mapLimitValueToColor(theme, percent) }}>
          {formatCryptoValue(accrued, fractionDigits)}
        </Figures>
        {` / ${formatCryptoValue(limit.limit, fractionDigits)}`}
      </Figures>
      <WalletLimitProgressBar total={limit.limit} value={accrued} />
      <Line>{`${strings["limitsSettingsScreen.remainingLimitTime"]} ${getTimeLeft(period)}`}</Line>
      {deleted_at && (
        <PendingRemoval
          time={deleted_at}
          onCancel={() => actions.onRemovalPress(limit, LimitRemovalAction.CancelDelete)}
        />
      )}
      {canChange && !deleted_at && (
        <LimitActions
          onEditPress={() => actions.onChangePress(limit)}
          onDeletePress={() => actions.onRemovalPress(limit, LimitRemovalAction.Delete)}
        />
      )}
    </>
  );
});

/**
 * The label and the cancel button don't depend on `time`, so the user can still keep the limit if
 * the time can't be read.
 */
const PendingRemoval = observer(function PendingRemoval({
  time,
  onCancel,
}: {
  time: string;
  onCancel: () => void;
}) {
  const strings = useStrings();
  // `undefined` if `time` isn't a valid date, which drops only the line with the hours. A moment
  // that has already passed gives "<1h", so that line stays.
  const hours = useDiffFormattedTime(time);
  return (
    <>
      <View>
        <Line danger>{strings["limitsSettingsScreen.disableLimitLabel"]}</Line>
        {hours && <Line>{`${strings["limitsSettingsScreen.applyIn"]} ${hours}`}</Line>}
      </View>
      <Button
        variant={ButtonVariant.Danger}
        title={strings["currencyLimitScreen.disableButton"]}
        onPress={onCancel}
      />
    </>
  );
});

/**
 * The callbacks are already bound to the limit. Both buttons only report the press; the parent
 * decides that deleting means `LimitRemovalAction.Delete`.
 */
const LimitActions = observer(function LimitActions({
  onEditPress,
  onDeletePress,
}: {
  onEditPress: () => void;
  onDeletePress: () => void;
}) {
  const strings = useStrings();
  return (
    <Buttons>
      <Button
        variant={ButtonVariant.Primary}
        title={strings["currencyLimitScreen.changeButton"]}
        testID="edit-limit-btn"
        style={styles.half}
        onPress={onEditPress}
      />
      <Button
        variant={ButtonVariant.Danger}
        title={strings["currencyLimitScreen.limitInfo.cancel"]}
        testID="disable-limit-btn"
        style={styles.half}
        onPress={onDeletePress}
      />
    </Buttons>
  );
});

/** The new value that will replace the active limit. */
const LimitNewInfo = observer(function LimitNewInfo({
  title,
  limit,
  currency,
  onCancel,
}: {
  title: string;
  limit: WalletLimit;
  currency: CurrencyDescription;
  onCancel: () => void;
}) {
  const strings = useStrings();
  // Counts whole hours and cuts the rest: 90 minutes before the new value applies, the text says
  // "1h".
  const hours = useDiffFormattedTime(limit.activated_at);
  return (
    <>
      <Title>{title}</Title>
      <Figures>{formatCryptoValue(limit.limit, currency.fractionDigits)}</Figures>
      {hours && <Line>{`${strings["limitsSettingsScreen.newLimit.applyIn"]} ${hours}`}</Line>}
      <Button
        variant={ButtonVariant.Danger}
        title={strings["currencyLimitScreen.cancleChanges"]}
        onPress={onCancel}
      />
    </>
  );
});

/**
 * `overflow` clips the tinted background of the upper part, which would otherwise cover the
 * rounded corners.
 */
const Frame = variance(View)(({ palette }) => ({
  root: {
    overflow: "hidden",
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 10,
    backgroundColor: palette.uiAdditional2,
  },
}));

const Part = variance(View)(({ palette }) => ({
  root: { gap: 12, padding: 15 },
  /** Separates the active limit from the new value below it. */
  tinted: {
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
    backgroundColor: palette.uiPrimary,
  },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 14, textAlign: "center", color: palette.textAdditional2 },
}));

/**
 * Also used nested in itself: the inner one overrides the colour for the amount used, while the
 * limit after the slash keeps the normal text colour.
 */
const Figures = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 20, textAlign: "center", color: palette.textPrimary },
  danger: { color: palette.error },
}));

const Line = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.textPrimary,
  },
  danger: { ...fontByWeight("700"), color: palette.error },
}));

/** Large text may not leave enough room for both buttons in one line. */
const Buttons = variance(View)(() => ({ root: { flexDirection: "row", flexWrap: "wrap", gap: 10 } }));

/**
 * Two buttons of at least 45% leave a tenth of the width for the gap of 10, so they share a line
 * unless their texts need more. `flexGrow` hands out the free space and lets a button that has
 * wrapped fill its own line.
 */
const styles = StyleSheet.create({ half: { flexGrow: 1, minWidth: "45%", paddingHorizontal: 5 } });
