import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { BaseSkeleton, FullSeparator, Switch } from "ui";
import { getLocaleKeyByTotpActionType } from "./twoFaActionNames";

interface Props {
  action: { type: string; enabled: boolean };
  /** Whether the user can't change the switch. Pressing the label then shows the reason. */
  isFixed: boolean;
  /** Whether this is the last row, which has no line below it. */
  last: boolean;
  onPress: () => void;
}

/** Lets the user choose whether an action needs a second factor. */
export const TotpActionSwitch = observer(function TotpActionSwitch({
  action: { type, enabled },
  isFixed,
  last,
  onPress,
}: Props) {
  const strings = useStrings();
  const name = getLocaleKeyByTotpActionType(type);
  const label = name ? strings[name] : "";
  return (
    <>
      <Row>
        {isFixed ? (
          <LabelButton onPress={onPress}>
            <Label>{label}</Label>
          </LabelButton>
        ) : (
          <Label>{label}</Label>
        )}
        <Switch
          testID={`${type}_2fa_switch`}
          accessibilityLabel={label}
          active={enabled}
          disabled={isFixed && enabled}
          onPress={onPress}
        />
      </Row>
      {!last && <FullSeparator />}
    </>
  );
});

/** Placeholders for the actions while they are loading. */
export function TotpActionsSkeleton() {
  return Array.from({ length: 5 }, (_, index) => (
    <Row key={index}>
      <BaseSkeleton width={150} />
      <BaseSkeleton width={50} height={30} isRounded />
    </Row>
  ));
}

const Row = variance(View)(({ mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 15,
    // Use less padding in wide windows, so that all actions fit into a card with the button below them.
    ...mediaQuery<ViewStyle>({ 0: { paddingVertical: 12 }, [LG_BREAKPOINT]: { paddingVertical: 9 } }),
  },
}));

/** The disabled switch ignores presses, so its label has to handle them. */
const LabelButton = variance(TouchableOpacity)(() => ({ root: { flex: 1 } }));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flexShrink: 1, fontSize: 16, lineHeight: 20, color: palette.textPrimary },
}));
