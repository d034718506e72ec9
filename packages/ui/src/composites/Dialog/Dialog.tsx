import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Heading } from "../../controls";
import { CloseButton } from "./CloseButton";
import { ModalBackdrop } from "./ModalBackdrop";

interface Props {
  onClose: () => void;
  title?: string;
  width?: number;
  /** Whether to dim the app only a little. */
  hasLightBackdrop?: boolean;
  testID?: string;
  children: ReactNode;
}

/**
 * A card in the middle of the window. Pressing outside the card doesn't close it. Use `SheetOrDialog` to show a sheet
 * on phones instead.
 */
export const Dialog = observer(function Dialog({
  onClose,
  title,
  width = 380,
  hasLightBackdrop,
  testID,
  children,
}: Props) {
  return (
    <ModalBackdrop isLight={hasLightBackdrop} onClose={onClose}>
      <Card testID={testID} style={{ width }}>
        <CloseButton testID="close" onPress={onClose} />
        {title !== undefined && <Title>{title}</Title>}
        {children}
      </Card>
    </ModalBackdrop>
  );
});

const Card = variance(View)(({ palette }) => ({
  root: {
    flexShrink: 1,
    maxWidth: "100%",
    maxHeight: "100%",
    borderRadius: 10,
    backgroundColor: palette.background,
  },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    paddingTop: 30,
    paddingHorizontal: 60,
    fontSize: 20,
    textAlign: "center",
    color: palette.textMain,
  },
}));
