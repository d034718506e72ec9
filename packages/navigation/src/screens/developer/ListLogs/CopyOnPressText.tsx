/*
 * Text that copies itself to the clipboard when pressed and shows the copied value in an alert.
 * Other text props, such as `numberOfLines`, are passed on.
 */
import { device, reportUnexpectedError } from "common";
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type GestureResponderEvent, Text, type TextProps } from "react-native";

interface Props extends TextProps {
  /**
   * Has to be a plain string, because the same value is displayed, written to the clipboard and
   * shown in the alert.
   */
  children: string;
}

export const CopyOnPressText = observer(function CopyOnPressText({ children, onPress, ...others }: Props) {
  const { alert } = useRoot();
  const copy = (event: GestureResponderEvent) => {
    if (children !== "") {
      device.clipboard.write(children).catch(reportUnexpectedError);
      alert.alert("The value has been copied to clipboard", children, [{ text: "OK", style: "default" }], {
        cancelable: true,
      });
    }
    // Runs for empty text too, although nothing is copied then.
    onPress?.(event);
  };
  return (
    <Body {...others} onPress={copy}>
      {children}
    </Body>
  );
});

const Body = variance(Text)(({ palette }) => ({ root: { color: palette.textPrimary } }));
