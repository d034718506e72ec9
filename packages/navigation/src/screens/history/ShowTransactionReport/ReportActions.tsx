/*
 * Shows what can be done with a finished statement: share it, and either open or download it. The
 * `report` object holds the state and does the work; this component observes its flags to choose
 * the text, the buttons or a spinner. Sharing and opening go through `closeAfter`, which closes
 * the sheet or dialog once the action has succeeded.
 */
import { LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { type MobileTransactionReportImpl, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  SafeAreaInset,
  SafeAreaScrollView,
  Spinner,
  useIsDimensions,
} from "ui";
import { DownloadSvg, OpenSvg, ShareSvg } from "ui/icons";
import { TransactionReportSvg } from "ui/images";

interface Props {
  /**
   * Its methods are passed around as bare functions, so they must work without being called on the
   * object.
   */
  report: MobileTransactionReportImpl;
  onClose: () => void;
}

export const ReportActions = observer(function ReportActions({ report, onClose }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  // Keep the sheet or dialog open after an error, so that the user can read the message and try again. After a double
  // tap, the second call returns immediately, so don't close while the first action is still running.
  const closeAfter = async (action: () => Promise<void>) => {
    // The flags are read only after this, because they tell how the action ended. A rejected
    // promise would skip the check and leave the sheet open.
    await action();
    if (!report.isError && !report.isLoading) {
      onClose();
    }
  };
  // Built again on each render, because `isCanOpenFile` decides what the second button does. A
  // download isn't wrapped in `closeAfter`, so the sheet stays open after it, and the button turns
  // into "open" if the flag has become true.
  const buttons = [
    {
      title: strings["walletStatement.shareButton"],
      Icon: ShareSvg,
      testID: "share_statement_btn",
      onPress: () => closeAfter(report.shareReport),
    },
    report.isCanOpenFile
      ? {
          title: strings["walletStatement.OpenButton"],
          Icon: OpenSvg,
          testID: "open_statement_btn",
          onPress: () => closeAfter(report.openReport),
        }
      : {
          title: strings["walletStatement.downloadButton"],
          Icon: DownloadSvg,
          testID: "download_statement_btn",
          onPress: report.downloadReport,
        },
  ];
  // While the report is loading, the spinner replaces both buttons, so no other action can be
  // started from here. An error changes the description in place, and the live region lets a
  // screen reader announce it.
  return (
    <SafeAreaScrollView insets={SafeAreaInset.BOTTOM}>
      <Content>
        <TransactionReportSvg />
        <Description accessibilityLiveRegion="polite" style={report.isError && { color: palette.error }}>
          {strings[report.isError ? "walletStatement.errorDownload" : "walletStatement.description"]}
        </Description>
        <Buttons style={report.isLoading && { alignItems: "center" }}>
          {report.isLoading ? (
            <Spinner size={50} />
          ) : (
            buttons.map((button) => (
              <Button
                key={button.testID}
                {...button}
                variant={ButtonVariant.PrimaryLight}
                color={ButtonColor.Secondary}
                style={isWide && { flex: 1 }}
              />
            ))
          )}
        </Buttons>
      </Content>
    </SafeAreaScrollView>
  );
});

/**
 * Doubles the padding from 15 to 30 in wide windows.
 */
const Content = variance(View)(({ mediaQuery }) => ({
  root: {
    alignItems: "center",
    gap: 20,
    padding: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 30 } }),
  },
}));

/**
 * On an error, only the colour is passed in from outside, so the message keeps the size and line
 * height set here.
 */
const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.textSecondary,
  },
}));

/** Keeps its height while the spinner is shown, so that the sheet doesn't jump. */
const Buttons = variance(View)(({ mediaQuery }) => ({
  root: {
    alignItems: "stretch",
    justifyContent: "center",
    gap: 15,
    width: "100%",
    minHeight: 115,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row", minHeight: 50 } }),
  },
}));
