import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout, SheetOrDialog } from "ui";

interface Props {
  icon?: string;
  title: string;
  body: string;
  onClose: () => void;
  /** The buttons. */
  children: ReactNode;
}

/** Suggests another way to use the wallet. */
export const InstallAdvert = observer(function InstallAdvert({
  icon,
  title,
  body,
  onClose,
  children,
}: Props) {
  const strings = useStrings();
  return (
    <SheetOrDialog title={strings["suggestApp.modalTitle"]} width={450} onClose={onClose}>
      <Content insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <Row>
          {icon ? <AppIcon source={{ uri: icon }} resizeMode="contain" /> : null}
          <Texts>
            <Title>{title}</Title>
            <Body>{body}</Body>
          </Texts>
        </Row>
        {children}
      </Content>
    </SheetOrDialog>
  );
});

const Content = variance(SafeAreaLayout)(() => ({
  root: { gap: 25, paddingTop: 15, paddingHorizontal: 20 },
}));

const Row = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 15 } }));

const AppIcon = variance(Image)(() => ({ root: { width: 64, height: 64, borderRadius: 10 } }));

const Texts = variance(View)(() => ({ root: { flex: 1 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textMain },
}));

const Body = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 16, lineHeight: 26, color: palette.textMain },
}));
