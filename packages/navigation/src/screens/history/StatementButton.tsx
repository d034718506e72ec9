import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Button, ButtonColor, type ButtonVariant, FormError, Spinner } from "ui";
import { FileDownloadSvg } from "ui/icons";

interface Props {
  variant: ButtonVariant;
  testID: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Requests a statement. Shows a spinner instead of the button until the statement is ready. */
export const StatementButton = observer(function StatementButton(props: Props) {
  const strings = useStrings();
  const { transactionReportHelper } = useRoot();
  return transactionReportHelper.isLoading ? (
    <View style={[styles.spinner, props.style]}>
      <Spinner size={52} />
    </View>
  ) : (
    <Button
      {...props}
      title={strings["createStatement.button"]}
      Icon={FileDownloadSvg}
      color={ButtonColor.Secondary}
    />
  );
});

/** Shows why the statement couldn't be created. */
export const StatementErrorMessage = observer(function StatementErrorMessage() {
  return <FormError>{useRoot().transactionReportHelper.error}</FormError>;
});

/** The spinner takes up as much space as the button, so that the rest of the page doesn't move. */
const styles = StyleSheet.create({
  spinner: { alignItems: "center", paddingHorizontal: 15, marginVertical: -1 },
});
