/*
 * Lays out a sheet or dialog with a logo beside a name and a text, and puts the caller's buttons
 * below them. Only the logo, name and text are inside the scrolling `DialogTexts`, so the buttons
 * stay outside the part that scrolls. Nothing here keeps state: the dialog is open for as long as
 * the caller renders it, so `onClose` has to make the caller stop.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout, SheetOrDialog } from "ui";
import { DialogTexts } from "./dialogParts";

interface Props {
  title: string;
  logo: ReactNode;
  name: string;
  text: string;
  onClose: () => void;
  /** The buttons. */
  children: ReactNode;
}

/** Suggests another way to use the wallet, or an update of the app. */
export const InstallOrUpdateDialog = observer(function InstallOrUpdateDialog({
  title,
  logo,
  name,
  text,
  onClose,
  children,
}: Props) {
  return (
    <SheetOrDialog title={title} width={450} onClose={onClose}>
      <Content insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <DialogTexts>
          <Row>
            {logo}
            <Texts>
              <Name>{name}</Name>
              <Description>{text}</Description>
            </Texts>
          </Row>
        </DialogTexts>
        {children}
      </Content>
    </SheetOrDialog>
  );
});

/**
 * Without `flexShrink`, this part would keep its full height in a low window, and `DialogTexts`
 * would have no reason to shrink and scroll.
 */
const Content = variance(SafeAreaLayout)(() => ({
  root: { flexShrink: 1, gap: 25, paddingTop: 15, paddingHorizontal: 20 },
}));

const Row = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 15 } }));

/**
 * Takes the width that the logo leaves, so that a long text wraps instead of running out of the
 * row.
 */
const Texts = variance(View)(() => ({ root: { flex: 1, gap: 4 } }));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textMain },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 16, lineHeight: 26, color: palette.textMain },
}));
