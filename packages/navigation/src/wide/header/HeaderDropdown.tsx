import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Container } from "ui";
import { ArrowLeftWide } from "ui/icons";

interface Props {
  /**
   * Makes the box taller, for the notifications. Also rounds its top right corner, because the notification button
   * isn't above that corner.
   */
  tall?: boolean;
  children: ReactNode;
}

/** The box that opens below the header, at its right end. */
export const HeaderDropdown = observer(function HeaderDropdown({ tall, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Container style={{ flex: 1, paddingBottom: bottom + 28 }} pointerEvents="box-none">
      <Box tall={tall}>{children}</Box>
    </Container>
  );
});

/** The first row of a list that the menu has opened. Pressing it returns to the menu. */
export const HeaderDropdownBack = observer(function HeaderDropdownBack({
  title,
  onPress,
}: {
  title: string;
  onPress: () => void;
}) {
  const { palette } = useTheme();
  return (
    <Row activeOpacity={0.8} onPress={onPress}>
      <ArrowLeftWide color={palette.uiMain} />
      <Title>{title}</Title>
    </Row>
  );
});

export const HeaderDropdownTop = observer(function HeaderDropdownTop({
  text,
  onPress,
}: {
  text: string;
  onPress: () => void;
}) {
  return (
    <Row activeOpacity={0.8} onPress={onPress}>
      <Title numberOfLines={1}>{text}</Title>
    </Row>
  );
});

const Box = variance(View)(({ palette }) => ({
  root: {
    alignSelf: "flex-end",
    width: 375,
    maxHeight: "100%",
    overflow: "hidden",
    borderRadius: 10,
    borderTopRightRadius: 0,
    backgroundColor: palette.uiPrimary,
  },
  tall: { flex: 1, maxHeight: 670, borderTopRightRadius: 10 },
}));

const Row = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 16, color: palette.textMain },
}));
