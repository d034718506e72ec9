import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { BaseSkeleton, ItemTouchable } from "../../controls";
import { ArrowRightSvg, type Icon as IconView } from "../../icons";

export type ProfileItemTone = "success" | "primary" | "error";

interface Props {
  Icon?: IconView;
  label?: string;
  /** The value of the row. `undefined` while it is loading. */
  title?: string;
  /** The colour of the title and the icon. */
  tone?: ProfileItemTone;
  testID?: string;
  onPress?: () => void;
  /** Highlights the arrow at the end of the row. */
  selected?: boolean;
  last?: boolean;
}

/** A row of the profile, with a label and a value. */
export const ProfileSettingsItem = observer(function ProfileSettingsItem({
  Icon,
  label,
  title,
  tone,
  selected = false,
  last = false,
  ...others
}: Props) {
  const { palette } = useTheme();
  return (
    <Line last={last}>
      <ItemTouchable
        {...others}
        second
        Icon={others.onPress && ArrowRightSvg}
        iconColor={selected ? palette.primary : undefined}
      >
        <Content>
          {Icon && <Icon width={22} height={22} color={palette[tone ?? "primary"]} />}
          <Texts>
            {label !== undefined && <Label>{label}</Label>}
            {title === undefined ? (
              <BaseSkeleton width={120} height={14} gap={2} />
            ) : (
              <Title style={tone && { color: palette[tone] }}>{title || " "}</Title>
            )}
          </Texts>
        </Content>
      </ItemTouchable>
    </Line>
  );
});

const Line = variance(View)(({ palette }) => ({
  root: { borderBottomWidth: 1, borderBottomColor: palette.uiSecondary },
  last: { borderBottomWidth: 0 },
}));

const Content = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 15, flexShrink: 1 },
}));

const Texts = variance(View)(() => ({ root: { flexShrink: 1, gap: 3 } }));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, lineHeight: 16, color: palette.textAdditional2 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));
