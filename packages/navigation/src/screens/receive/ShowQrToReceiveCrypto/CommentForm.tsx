/*
 * Draws a comment field with a save button inside it. The parent holds the text. The save is
 * throttled, so pressing the button repeatedly doesn't send the same comment again and again.
 */
import { throttleLeading } from "common";
import { useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useMemo, useRef } from "react";
import { FieldButton, Input } from "ui";
import { CheckSvg } from "ui/icons";

/**
 * How long `throttleLeading` ignores further presses after a save, unless the comment changes.
 */
const PAUSE = 3000;

interface Props {
  comment: string;
  onChangeComment: (text: string) => void;
  onSavePress: () => void;
}

/** The field for the user's private note about an address. */
export const CommentForm = observer(function CommentForm({ comment, onChangeComment, onSavePress }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Start a new throttle after each edit, so that the user can save the edited comment immediately.
  const save = useMemo(() => throttleLeading(onSavePress, PAUSE), [comment, onSavePress]);
  // `SaveButton` reads the current throttle from this ref. If it depended on `save` instead, each
  // edit would create a new component type and mount the button again.
  const latest = useRef(save);
  latest.current = save;
  const saveLabel = strings["profileSettingsScreen.saveButton"];
  const SaveButton = useCallback(
    () => (
      <FieldButton accessibilityLabel={saveLabel} onPress={() => latest.current()}>
        <CheckSvg color={palette.info} />
      </FieldButton>
    ),
    [saveLabel, palette],
  );
  return (
    <Input
      label={strings["receiveCryptoScreen.commentFormLabel"]}
      placeholder={strings["receiveCryptoScreen.commentFormPlaceholder"]}
      placeholderTextColor={palette.textAdditional3}
      value={comment}
      onChangeText={onChangeComment}
      Slot={SaveButton}
    />
  );
});
