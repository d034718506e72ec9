import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Container } from "ui";
import { Overlay, PopupConnector } from "../header";
import { BAR_PADDING, BAR_TOP } from "./settingsBarButtons";

interface Props {
  /** Announced by screen readers. */
  label: string;
  /** Pass a copy of the pressed button, because the overlay covers the original. */
  Button: ReactNode;
  /** The distance between the pressed button and the right end of the row of buttons. */
  offset: number;
  onMenuClose: () => void;
  children: ReactNode;
}

const GAP = 6;

/** Dims the page and the settings bar, and opens a panel below one of the bar's buttons. */
export const SettingsOverlay = observer(function SettingsOverlay({
  label,
  Button,
  offset,
  onMenuClose,
  children,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Overlay label={label} onClose={onMenuClose}>
      <Container
        style={{ flex: 1, alignItems: "flex-end", gap: GAP, paddingBottom: bottom + 20 }}
        pointerEvents="box-none"
      >
        <View style={{ marginTop: BAR_TOP + BAR_PADDING, marginRight: BAR_PADDING + offset }}>
          {Button}
          <PopupConnector height={GAP} />
        </View>
        <Panel>{children}</Panel>
      </Container>
    </Overlay>
  );
});

const Panel = variance(View)(({ palette }) => ({
  root: {
    flexShrink: 1,
    width: 375,
    overflow: "hidden",
    borderRadius: 10,
    backgroundColor: palette.uiPrimary,
  },
}));
