/*
 * Lays out a network warning: icon, title and description centered in the upper part, and the
 * button below them. Each part is left out when its value is empty, so partial messages from the
 * server work. The button does nothing but call `onClose`.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Image, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout } from "ui";
import { DialogButton, DialogTexts, DialogTitle } from "../dialogParts";
import type { NetworkWarningProps } from "./useBlockChainNetworkProps";

interface Props extends NetworkWarningProps {
  buttonTestID?: string;
}

export const NetworkWarningBody = observer(function NetworkWarningBody({
  title,
  desc,
  btnText,
  img,
  onClose,
  buttonTestID,
}: Props) {
  return (
    <ModalBody insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <ModalCenter contentContainerStyle={styles.center}>
        {img ? (
          <CenterAppIcon>
            <Icon source={{ uri: img }} resizeMode="cover" />
          </CenterAppIcon>
        ) : null}
        {title ? <DialogTitle>{title}</DialogTitle> : null}
        {desc ? <CenterDescription>{desc}</CenterDescription> : null}
      </ModalCenter>
      {btnText ? <DialogButton title={btnText} testID={buttonTestID} onPress={onClose} /> : null}
    </ModalBody>
  );
});

/**
 * Shrinks with its container, so that long texts have to fit the space available instead of
 * pushing the button out of view.
 */
const ModalBody = variance(SafeAreaLayout)(({ mediaQuery }) => ({
  root: {
    flexGrow: 1,
    flexShrink: 1,
    gap: 20,
    paddingHorizontal: 15,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { paddingTop: 30, paddingHorizontal: 30, paddingBottom: 30 },
    }),
  },
}));

/**
 * Takes all the spare height, which keeps the button at the bottom. The content container in
 * `styles.center` has to grow too, or short texts would sit at the top instead of the middle.
 */
const ModalCenter = variance(DialogTexts)(() => ({ root: { flexGrow: 1 } }));

const styles = StyleSheet.create({
  center: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 10 },
});

/**
 * Smaller than the icon it holds: the icon of 100 is centered in a box of 74 and sticks out by 13
 * on each side. The vertical margin of 13 makes up for that, since 74 + 2 × 13 = 100, so the icon
 * doesn't run into the title.
 */
const CenterAppIcon = variance(View)(() => ({
  root: { width: 74, height: 74, alignItems: "center", justifyContent: "center", marginVertical: 13 },
}));

const Icon = variance(Image)(() => ({ root: { width: 100, height: 100 } }));

const CenterDescription = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 16,
    lineHeight: 24,
    textAlign: "center",
    color: palette.textMain,
  },
}));
