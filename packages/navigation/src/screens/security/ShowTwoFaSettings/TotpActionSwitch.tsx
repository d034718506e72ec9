import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { BaseSkeleton, FullSeparator, Switch } from "ui";
import { getLocaleKeyByTotpActionType } from "./actionNames";

interface Props {
  action: { type: string; enabled: boolean };
  /** The switch stays as it is. The row says why. */
  isFixed: boolean;
  /** Closes the list, without a line below it. */
  last: boolean;
  onPress: () => void;
}

/** An action that may need a second factor. */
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

/** Keeps the places of the actions while they are loading. */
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
    // All of them fit into a card, with the button below.
    ...mediaQuery<ViewStyle>({ 0: { paddingVertical: 12 }, [LG_BREAKPOINT]: { paddingVertical: 9 } }),
  },
}));

/** The fixed switch takes no press, so its name does. */
const LabelButton = variance(TouchableOpacity)(() => ({ root: { flex: 1 } }));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flexShrink: 1, fontSize: 16, lineHeight: 20, color: palette.textPrimary },
}));
