import { expr } from "common";
import { variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { BaseSkeleton, Switch } from "ui";

interface Props {
  /** Whether this is a main switch, or belongs to a section or a single type of notification. */
  kind: "main" | "section" | "message";
  title: TextKey;
  /** Returns `undefined` until the settings have been loaded. */
  getIsActive: () => boolean | undefined;
  onToggle: () => void;
  /** Shown after the title. */
  children?: ReactNode;
}

export const SwitchRow = observer(function SwitchRow({
  kind,
  title,
  getIsActive,
  onToggle,
  children,
}: Props) {
  const strings = useStrings();
  const isActive = expr(getIsActive);
  return (
    <Row main={kind === "main"} active={kind === "main" && isActive}>
      <Title light={kind === "message"} numberOfLines={2} ellipsizeMode="middle">
        {strings[title]}
      </Title>
      {children}
      <View style={{ marginLeft: "auto" }}>
        {isActive === undefined ? (
          <BaseSkeleton width={50} height={30} isRounded />
        ) : (
          <Switch
            testID={`${title}_tggl`}
            accessibilityLabel={strings[title]}
            active={isActive}
            onChange={onToggle}
          />
        )}
      </View>
    </Row>
  );
});

const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 56,
    paddingVertical: 10,
    paddingHorizontal: 15,
  },
  /** Main switches that are next to each other share the width. */
  main: { flexGrow: 1, flexBasis: "auto" },
  active: { backgroundColor: palette.additional2 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 16, lineHeight: 20, color: palette.textPrimary },
  light: { ...fontByWeight("500"), fontSize: 15 },
}));
