import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { StyleProp, ViewStyle } from "react-native";
import { Button, ButtonColor, type ButtonVariant, FormError } from "ui";
import { FileDownloadSvg } from "ui/icons";

interface Props {
  variant: ButtonVariant;
  testID: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Requests a statement. */
export const StatementButton = observer(function StatementButton(props: Props) {
  const strings = useStrings();
  const { transactionReportHelper } = useRoot();
  return (
    <Button
      {...props}
      title={strings["createStatement.button"]}
      Icon={FileDownloadSvg}
      color={ButtonColor.Secondary}
      isLoading={transactionReportHelper.isLoading}
    />
  );
});

/** Shows why the statement couldn't be created. */
export const StatementErrorMessage = observer(function StatementErrorMessage() {
  return <FormError>{useRoot().transactionReportHelper.error}</FormError>;
});
