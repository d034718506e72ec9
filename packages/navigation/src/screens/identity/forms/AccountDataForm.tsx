import { variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { ButtonVariant } from "ui";
import { CardButtonTag, InfoTextTag } from "ui/cards";

interface Props {
  /** Explains why the app asks for the data, or how to enter it. */
  text: TextKey;
  submitText: TextKey;
  submitTestID: string;
  isSaving: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/**
 * A form for the user's personal data or address, with a button that submits it. Fills a page on the phone, or a card
 * in wide windows.
 */
export const AccountDataForm = observer(function AccountDataForm({
  text,
  submitText,
  submitTestID,
  isSaving,
  onSubmit,
  children,
}: Props) {
  const strings = useStrings();
  return (
    <>
      <InfoTextTag withBottom>{strings[text]}</InfoTextTag>
      <Fields>{children}</Fields>
      <CardButtonTag
        variant={ButtonVariant.Primary}
        title={strings[submitText]}
        testID={submitTestID}
        isLoading={isSaving}
        style={{ marginTop: "auto" }}
        onPress={onSubmit}
      />
    </>
  );
});

const Fields = variance(View)(() => ({ root: { gap: 10, paddingBottom: 25 } }));
