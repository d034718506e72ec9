/*
 * Holds the typed name and address and hands them to the parent only when the button is pressed.
 * The parent validates and sends them, and passes back the progress and an error, which the next
 * edit of either field clears. Further buttons can be placed below the main one as children.
 */
import type { IpType } from "api";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, type Ref, useState } from "react";
import { type TextInput, View } from "react-native";
import { Button, ButtonColor, ButtonVariant, FormError, Input, type InputType, SettingsPage } from "ui";
import { getIpListConfig } from "./ipLists";

interface Props {
  initialIp?: string;
  initialName?: string;
  type: IpType;
  inputType: InputType;
  nameTestId?: string;
  ipTestId?: string;
  /** Refers to the field for the IP address. */
  ref?: Ref<TextInput>;
  error?: string;
  /**
   * Called on an edit only while an error is shown.
   */
  resetError: () => void;
  /** A warning that the user should read before saving. */
  caution?: string;
  button: { title: string; testID: string };
  isSending: boolean;
  onSubmit: (ip: string, name: string) => void;
  /** Rendered below the button. */
  children?: ReactNode;
}

/** The form for an IP address and its name. */
export const IpForm = observer(function IpForm({
  type,
  initialIp = "",
  initialName = "",
  inputType,
  nameTestId,
  ipTestId,
  ref,
  error,
  resetError,
  caution,
  button,
  isSending,
  onSubmit,
  children,
}: Props) {
  const strings = useStrings();
  // The initial values count only for the first render. If the parent later passes others, the
  // typed text stays.
  const [name, setName] = useState(initialName);
  const [ip, setIp] = useState(initialIp);
  // Builds the change handler for a field from its setter, so that both fields clear the error in
  // the same way. `change(setIp)` stores the new address, then resets an error if there is one.
  const change = (set: (text: string) => void) => (text: string) => {
    set(text);
    if (error !== undefined) {
      resetError();
    }
  };
  return (
    <SettingsPage keyboardAvoiding>
      <Input
        type={inputType}
        label={strings["secureSettings.ipList.labelIpName"]}
        placeholder={strings["secureSettings.ipList.placeholderIpName"]}
        testID={nameTestId}
        value={name}
        onChangeText={change(setName)}
      />
      <Input
        ref={ref}
        type={inputType}
        label={strings["secureSettings.ipList.labelIp"]}
        placeholder={strings[getIpListConfig(type).placeholder]}
        testID={ipTestId}
        value={ip}
        onChangeText={change(setIp)}
      />
      <FormError>{error}</FormError>
      <FormError>{caution}</FormError>
      <Buttons>
        <Button
          {...button}
          variant={ButtonVariant.Highlighted}
          color={ButtonColor.Secondary}
          isLoading={isSending}
          // Copied addresses often come with invisible spaces. Keep the name exactly as the user has typed it.
          onPress={() => onSubmit(ip.trim(), name)}
        />
        {children}
      </Buttons>
    </SettingsPage>
  );
});

/**
 * The automatic top margin pushes the buttons to the bottom when the form is shorter than the
 * page.
 */
const Buttons = variance(View)(() => ({ root: { gap: 10, marginTop: "auto" } }));
