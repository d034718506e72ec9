/*
 * Shows buttons in each combination of variant and color, and then the cases that these
 * combinations leave out: states, icons on either side, a button with only an icon, a long text,
 * and the simple button for signing in. Both lists come from the enums, so a new variant or color
 * appears here without a change.
 */
import { View } from "react-native";
import { Button, ButtonColor, ButtonIconPosition, ButtonVariant, SimpleButton } from "ui";
import { PlusSvg } from "ui/icons";
import { AppleIcon, GoogleIcon } from "ui/images";
import { Sample } from "../Sample";

/**
 * A numeric enum also maps its values back to names. For `enum { A, B }`, `Object.values` returns
 * "A", "B", 0 and 1, and the filter keeps 0 and 1. The titles below use the same mapping to turn a
 * number into its name.
 */
const VARIANTS = Object.values(ButtonVariant).filter((value) => typeof value === "number");
const COLORS = Object.values(ButtonColor).filter((value) => typeof value === "number");

export function Buttons() {
  return (
    <>
      {VARIANTS.map((variant) => (
        <Sample key={variant} title={ButtonVariant[variant]}>
          <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 10 }}>
            {COLORS.map((color) => (
              <Button key={color} variant={variant} color={color} title={ButtonColor[color]} />
            ))}
          </View>
        </Sample>
      ))}
      <Sample title="States">
        <Button variant={ButtonVariant.Primary} title="Send" />
        <Button variant={ButtonVariant.Primary} title="Send" disabled />
        <Button variant={ButtonVariant.Primary} title="Send" isLoading />
        <Button variant={ButtonVariant.SecondaryLight} title="English" checked />
      </Sample>
      <Sample title="Icons">
        <Button variant={ButtonVariant.PrimaryLight} Icon={PlusSvg} title="Add wallet" />
        <Button
          variant={ButtonVariant.PrimaryLight}
          Icon={PlusSvg}
          iconPosition={ButtonIconPosition.Right}
          title="Add wallet"
        />
        <Button variant={ButtonVariant.ThemeButton} Icon={PlusSvg} title="Dark" />
        <View style={{ flexDirection: "row" }}>
          <Button Icon={PlusSvg} accessibilityLabel="Add" />
        </View>
      </Sample>
      <Sample title="Long text">
        <Button
          variant={ButtonVariant.Primary}
          title="Код подтверждения отправить ещё раз через Telegram-бот"
        />
      </Sample>
      <Sample title="SimpleButton">
        <SimpleButton Icon={GoogleIcon} title="Sign in with Google" />
        <SimpleButton Icon={AppleIcon} title="Sign in with Apple" disabled />
      </Sample>
    </>
  );
}
