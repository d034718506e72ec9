import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { SheetOrDialog } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { ReportActions } from "./ReportActions";

/**
 * Lets the user share, open or download the latest statement, in a sheet on the phone and in a dialog in wide windows.
 */
export const ShowTransactionReportBinding = observer(function ShowTransactionReportBinding() {
  const strings = useStrings();
  const { transactionReport } = useRoot();
  const appNavigation = useAppNavigation();
  return (
    <SheetOrDialog title={strings["walletStatement.title"]} width={620} onClose={appNavigation.back}>
      <ReportActions report={transactionReport} onClose={appNavigation.back} />
    </SheetOrDialog>
  );
});
