/*
 * Lays out an advert's actions as a column of buttons and reports a press with the whole action,
 * so that the caller can decide by `link` or `action`. Without actions it renders nothing, not
 * even the container with its gap.
 */
import { observer } from "mobx-react-lite";
import type { StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { Button, ButtonIconPosition, ButtonVariant } from "ui";
import { useRemoteIcon } from "../../useRemoteIcon";
import type { AdvertAction } from "../useAdvertProps";

interface Props {
  actions?: readonly AdvertAction[];
  /**
   * Called for each action. The default compares by identity with the last action: of two, the
   * first gets `PrimaryLight` and the second `Primary`.
   */
  getVariant?: (action: AdvertAction) => ButtonVariant;
  withoutIcons?: boolean;
  onPress: (action: AdvertAction) => void;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** The buttons of an advert. By default, the last one is highlighted. */
export function AdvertButtons({
  actions = [],
  getVariant = (action) => (action === actions.at(-1) ? ButtonVariant.Primary : ButtonVariant.PrimaryLight),
  withoutIcons = false,
  onPress,
  style,
  buttonStyle,
}: Props) {
  return actions.length > 0 ? (
    <View style={[{ gap: 20 }, style]}>
      {actions.map((action, index) => (
        <AdvertButton
          key={index}
          title={action.title}
          icon={withoutIcons ? undefined : action.icon}
          variant={getVariant(action)}
          style={buttonStyle}
          onPress={() => onPress(action)}
        />
      ))}
    </View>
  ) : null;
}

/**
 * A component of its own because `useRemoteIcon` is a hook: called inside the `map`, the number of
 * hooks would vary with the number of actions.
 */
const AdvertButton = observer(function AdvertButton({
  icon,
  ...others
}: {
  title: string;
  icon?: string;
  variant: ButtonVariant;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}) {
  return <Button {...others} Icon={useRemoteIcon(icon)} iconPosition={ButtonIconPosition.Right} />;
});
