/*
 * Arranges the ready-made parts of the form for a one-time code in a dialog, where closing the
 * dialog counts as cancelling.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Dialog } from "ui";
import type { OtpFrameProps } from "./OtpFrameProps";

/** A dialog. It has no room for biometrics. */
export const ModalFrame = observer(function ModalFrame({
  titleText,
  input,
  helpLink,
  resendButton,
  onCancel,
}: OtpFrameProps) {
  return (
    <Dialog title={titleText} onClose={onCancel}>
      <Body>
        <Middle>{input}</Middle>
        {helpLink}
        {resendButton}
      </Body>
    </Dialog>
  );
});

const Body = variance(View)(() => ({ root: { gap: 15, minHeight: 320, padding: 20 } }));

/**
 * Takes the spare height of the body, which centers the input and pushes the link and the button
 * to the bottom.
 */
const Middle = variance(View)(() => ({ root: { flexGrow: 1, justifyContent: "center" } }));
