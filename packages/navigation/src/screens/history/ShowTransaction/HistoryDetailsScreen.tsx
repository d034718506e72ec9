/*
 * Lays out the page of one transaction: its amounts, its details and a footer with the support and
 * statement buttons. All data and most actions come in through props, so the page only chooses
 * between a skeleton and the content, depending on whether `transaction` is set. The footer is
 * outside that choice, which keeps support within reach while loading or after a failure. Wide
 * windows get a back button and a framed sheet; narrow ones let the content run to the edges.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View, type ViewStyle } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  PageCard,
  PageFooter,
  useGoToSupport,
  useIsDimensions,
  WideBackButton,
} from "ui";
import { SupportSvg } from "ui/icons";
import { HistorySkeletonListItem } from "../HistorySkeletonList";
import { StatementButton, StatementErrorMessage } from "../StatementButton";
import { Details } from "./Details";
import { DetailsHeader } from "./DetailsHeader";
import { HistoryDetailsSkeleton } from "./HistoryDetailsSkeleton";
import type { TransactionDetails } from "./prepareTransaction";

interface Props {
  /** `undefined` until it has been loaded. */
  transaction?: TransactionDetails;
  onCopy: (text: string) => void;
  /**
   * Called only in the wide layout, the only one that renders a back button here.
   */
  onBack: () => void;
  /**
   * Can't be called before the transaction is there, because the button is disabled until then.
   */
  onTransactionReport: () => void;
}

export const HistoryDetailsScreen = observer(function HistoryDetailsScreen({
  transaction,
  onCopy,
  onBack,
  onTransactionReport,
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const goToSupport = useGoToSupport();
  return (
    <PageCard style={!isWide && styles.edgeToEdge}>
      {isWide && <WideBackButton title={strings["screenTitle.historyDetails"]} onPress={onBack} />}
      <Sheet>
        {transaction ? (
          <>
            {transaction.sides.map((side, index) => (
              <Side key={side.cryptoValue} isFirst={index === 0}>
                <DetailsHeader side={side} />
              </Side>
            ))}
            <Details transaction={transaction} onCopy={onCopy} />
          </>
        ) : (
          <>
            <HistorySkeletonListItem />
            <HistoryDetailsSkeleton />
          </>
        )}
      </Sheet>
      <PageFooter style={!isWide && styles.end}>
        <StatementErrorMessage />
        <Buttons>
          <Button
            testID="contact_support_btn"
            title={strings["historyDetailsScreen.contactSupport"]}
            Icon={SupportSvg}
            variant={ButtonVariant.PrimaryLight}
            color={ButtonColor.Secondary}
            style={isWide && styles.half}
            onPress={goToSupport}
          />
          <StatementButton
            testID="create_state_btn"
            variant={ButtonVariant.Primary}
            disabled={!transaction}
            style={isWide && styles.half}
            onPress={onTransactionReport}
          />
        </Buttons>
      </PageFooter>
    </PageCard>
  );
});

/**
 * Below the breakpoint this adds no style at all. Above it, `overflow` clips the square corners of
 * the rows to the rounded frame.
 */
const Sheet = variance(View)(({ palette, mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({
    [LG_BREAKPOINT]: {
      overflow: "hidden",
      borderWidth: 1,
      borderBottomWidth: 0,
      borderColor: palette.uiSecondary,
      borderRadius: 8,
      backgroundColor: palette.uiPrimary,
    },
  }),
}));

/**
 * Draws the line above a side, except the first. An exchange thus gets one line between its two
 * amounts, and a single amount gets none.
 */
const Side = variance(View)(({ palette }) => ({
  root: { borderTopWidth: 1, borderTopColor: palette.uiSecondary },
  isFirst: { borderTopWidth: 0 },
}));

/**
 * The column has support on top and the statement below. `row-reverse` puts the first child,
 * support, on the right in wide windows.
 */
const Buttons = variance(View)(({ mediaQuery }) => ({
  root: { gap: 20, ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row-reverse" } }) },
}));

/**
 * `edgeToEdge` removes the padding of the card, so `end` has to give the footer its own. `half` is
 * for the row only: in a column, `flex` would act on the height.
 */
const styles = StyleSheet.create({
  edgeToEdge: { padding: 0 },
  end: { paddingHorizontal: 15 },
  half: { flex: 1 },
});
