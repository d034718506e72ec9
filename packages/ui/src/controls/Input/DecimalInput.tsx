import { observer } from "mobx-react-lite";
import { useLayoutEffect, useRef, useState } from "react";
import {
  cleanDecimalText,
  formatDecimal,
  isSameDecimal,
  isSecondDecimalSeparator,
  parseDecimalText,
} from "./decimalText";
import { Input, type InputProps } from "./Input";
import { InputType } from "./inputType";

interface Props extends Omit<InputProps, "value" | "onChangeText" | "type"> {
  value?: string | null;
  /** The maximum number of decimals. Further ones are cut off while the user is typing. */
  fractionDigits?: number;
  onChangeDecimal: (value: string | undefined) => void;
}

/**
 * A field for an amount. `value` only replaces the typed text if it is a different number. For example, "5.0" doesn't
 * become "5".
 */
export const DecimalInput = observer(function DecimalInput({
  value,
  fractionDigits,
  onChangeDecimal,
  ...others
}: Props) {
  const [text, setText] = useState(() => formatDecimal(value, fractionDigits));
  // Keep the latest text and value in refs, because a busy phone reports several changes at once, without a re-render
  // between them.
  const latestText = useRef(text);
  const latestValue = useRef(value);
  latestValue.current = value;
  const show = (next: string) => {
    latestText.current = next;
    setText(next);
  };

  useLayoutEffect(() => {
    if (!isSameDecimal(latestText.current, value)) {
      latestText.current = formatDecimal(value, fractionDigits);
      setText(latestText.current);
    }
  }, [value, fractionDigits]);

  return (
    <Input
      {...others}
      type={InputType.Numeric}
      value={text}
      onChangeText={(typed) => {
        const next = cleanDecimalText(typed, fractionDigits);
        if (next === undefined || isSecondDecimalSeparator(typed, latestText.current)) {
          return;
        }
        show(next);
        if (!isSameDecimal(next, latestValue.current)) {
          latestValue.current = parseDecimalText(next);
          onChangeDecimal(latestValue.current);
        }
      }}
    />
  );
});
