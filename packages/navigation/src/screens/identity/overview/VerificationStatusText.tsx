import { type PaletteToken, useTheme } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Tag, TagContainer } from "ui/cards";
import type { AccountDataStatus } from "../accountData";

const NOT_VERIFIED: [TextKey, PaletteToken] = [
  "profileSettingsScreen.verification.verifiedStatusRequired",
  "error",
];

/** Data with any other status is shown as not verified. */
const LOOKS: Partial<Record<AccountDataStatus, [TextKey | undefined, PaletteToken]>> = {
  on_review: ["profileSettingsScreen.verification.identityDocument.status.waiting", "primary"],
  verified: ["profileSettingsScreen.verification.verifiedStatus", "success"],
  deleted: [undefined, "error"],
};

interface Props {
  /** The review status of the personal data or the address, or `undefined` if the user hasn't entered any. */
  status?: AccountDataStatus;
  testID: string;
}

export const VerificationStatusText = observer(function VerificationStatusText({ status, testID }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const [text, color] = (status && LOOKS[status]) ?? NOT_VERIFIED;
  return (
    <TagContainer testID={testID} style={{ backgroundColor: palette[color] }}>
      <Tag>{text && strings[text]}</Tag>
    </TagContainer>
  );
});
