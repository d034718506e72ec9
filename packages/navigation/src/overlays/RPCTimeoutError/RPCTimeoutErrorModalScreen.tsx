import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { Text, View, type ViewStyle } from "react-native";
import { Button, ButtonVariant, ModalContainer, useBackPress, useModalFocus } from "ui";
import { CrossSvg, GlobeErrorSvg, ReloadSvg } from "ui/icons";

export const RPCTimeoutErrorModalScreen = observer(function RPCTimeoutErrorModalScreen({
  onClose,
}: {
  onClose: () => void;
}) {
  const strings = useStrings();
  const dialog = useRef<View>(null);
  useModalFocus(dialog, true);
  useBackPress(true, onClose);
  return (
    <Backdrop ref={dialog} role="alertdialog" aria-modal tabIndex={-1}>
      <Panel>
        <Close testID="close" accessibilityLabel={strings["preCloseWindow.button"]} onPress={onClose}>
          <CloseIcon />
        </Close>
        <Center>
          <GlobeIcon />
          <Title accessibilityRole="header">{strings["modalRefresh.title"]}</Title>
          <Description>{strings["modalRefresh.desc"]}</Description>
        </Center>
        <BottomButton
          variant={ButtonVariant.Primary}
          Icon={ReloadSvg}
          title={strings["modalRefresh.button"]}
          onPress={onClose}
        />
      </Panel>
    </Backdrop>
  );
});

/** Takes the focus, which needs no mark on something of the window's size. */
const Backdrop = variance(ModalContainer)(() => ({ root: { outlineStyle: "solid", outlineWidth: 0 } }));

const Panel = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    minWidth: 315,
    padding: 15,
    borderRadius: 20,
    backgroundColor: palette.background,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { minWidth: 640, padding: 30 } }),
  },
}));

const Close = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    position: "absolute",
    top: 15,
    right: 15,
    zIndex: 1,
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: palette.uiPrimary,
  },
}));

const CloseIcon = variance(CrossSvg)(
  () => ({ root: {} }),
  ({ palette }) => ({ color: palette.uiMain, width: 18, height: 18 }),
);

const Center = variance(View)(() => ({ root: { gap: 10, alignItems: "center", paddingVertical: 40 } }));

const GlobeIcon = variance(GlobeErrorSvg)(
  () => ({ root: {} }),
  ({ palette }) => ({ color: palette.textMain }),
);

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 26, textAlign: "center", color: palette.textMain },
}));

const Description = variance(Text)(({ palette }) => ({
  root: { fontSize: 16, textAlign: "center", color: palette.textMain },
}));

const BottomButton = variance(Button)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: "100%", maxWidth: 480 } }),
}));
