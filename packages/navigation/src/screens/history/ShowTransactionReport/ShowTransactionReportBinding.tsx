import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { SheetOrDialog } from "ui";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { ReportActions } from "./ReportActions";

/** Hands out the statement that was ordered last: in a sheet on the phone, in a card in wide windows. */
export const ShowTransactionReportBinding = observer(function ShowTransactionReportBinding(
  screen: PhoneScreenProps<"ShowTransactionReport">,
) {
  const strings = useStrings();
  const { transactionReport } = useRoot();
  const close = () => closeScreen(screen);
  return (
    <SheetOrDialog title={strings["walletStatement.title"]} width={620} onClose={close}>
      <ReportActions report={transactionReport} onClose={close} />
    </SheetOrDialog>
  );
});
