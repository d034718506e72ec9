/*
 * Shows the message for a suspended or banned account, with a link to support on the line below.
 * It doesn't check the account itself, so the caller decides when to render it.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { useGoToSupport, WarningBlock } from "ui";

export const SuspendedOrBannedWarning = observer(function SuspendedOrBannedWarning() {
  const strings = useStrings();
  const goToSupport = useGoToSupport();
  return (
    <WarningBlock
      text={
        <>
          {`${strings.suspendMessage}\n`}
          <Link accessibilityRole="link" onPress={goToSupport}>{`${strings.contactSupport}.`}</Link>
        </>
      }
    />
  );
});

const Link = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("700"), textDecorationLine: "underline" },
}));
