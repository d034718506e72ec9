/*
 * Shows the session in question above a button to end it and one to cancel. It neither ends the
 * session nor closes anything: both answers go to the callbacks from the sheet or card around it.
 */
import { variance } from "common/views";
import { type SessionListItem, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonColor, ButtonVariant, useIsDimensions } from "ui";
import { SessionRow } from "../SessionRow";

interface Props {
  session: SessionListItem;
  onDeletePress: () => void;
  onCancelPress: () => void;
}

/** Asks whether to end the session, in a sheet or a card. */
export const SessionDeletionConfirmation = observer(function SessionDeletionConfirmation({
  session,
  onDeletePress,
  onCancelPress,
}: Props) {
  const strings = useStrings();
  // The device name may take several lines where the layout isn't `lg`. Where it is, the row cuts
  // the name to one line.
  return (
    <>
      <Highlight>
        <SessionRow session={session} isActive isWrapped={!useIsDimensions("lg")} />
      </Highlight>
      <Buttons>
        <Button
          variant={ButtonVariant.Danger}
          color={ButtonColor.Error}
          title={strings["secureSettingsScreen.activeSessions.deleteButton"]}
          onPress={onDeletePress}
        />
        <Button
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          title={strings["secureSettingsScreen.activeSessions.cancelButton"]}
          onPress={onCancelPress}
        />
      </Buttons>
    </>
  );
});

const Highlight = variance(View)(({ palette }) => ({
  root: { borderWidth: 1, borderColor: palette.primary, borderRadius: 10 },
}));

/**
 * The automatic margin pushes the buttons to the bottom where there is height to spare. The
 * padding keeps them 20 away from the session where there is none.
 */
const Buttons = variance(View)(() => ({ root: { gap: 10, marginTop: "auto", paddingTop: 20 } }));
