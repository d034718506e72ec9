import { Pressable, type PressableProps, useTheme } from "common/views";
import { observer } from "mobx-react-lite";

export interface PressableNativeFeedbackProps extends PressableProps {
  /** The colour that faintly tints the view while it is pressed. */
  androidFlashColor?: string;
}

/** A pressable view that is tinted while it is pressed. */
export const PressableNativeFeedback = observer(function PressableNativeFeedback({
  androidFlashColor = "#000",
  containerStyle,
  style,
  ...others
}: PressableNativeFeedbackProps) {
  const pressedColor = useTheme().chroma(androidFlashColor).alpha(0.1).hex();
  return (
    <Pressable
      pressedColor={others.rippleColor ?? pressedColor}
      style={[containerStyle, style]}
      {...others}
    />
  );
});
