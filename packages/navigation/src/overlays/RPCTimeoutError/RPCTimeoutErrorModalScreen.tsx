/*
 * Shows an error message on a panel over the app, with a button to load again.
 * `RPCTimeoutErrorModalStack` renders it while the error is visible and passes the registered
 * action as `onClose`, so closing the panel and loading again are the same thing here.
 */
import { LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { CloseButton, ModalBackdrop } from "ui";
import { GlobeErrorSvg, ReloadSvg } from "ui/icons";
import { DialogButton, DialogTitle } from "../dialogParts";

export const RPCTimeoutErrorModalScreen = observer(function RPCTimeoutErrorModalScreen({
  onClose,
}: {
  /**
   * The backdrop, the close button and the reload button all share this callback, so the user
   * can't dismiss the error without loading again.
   */
  onClose: () => void;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <ModalBackdrop isLight onClose={onClose}>
      <Panel>
        <CloseButton testID="close" onPress={onClose} />
        <Center>
          <GlobeErrorSvg color={palette.textMain} />
          <DialogTitle>{strings["modalRefresh.title"]}</DialogTitle>
          <Description>{strings["modalRefresh.desc"]}</Description>
        </Center>
        <DialogButton Icon={ReloadSvg} title={strings["modalRefresh.button"]} onPress={onClose} />
      </Panel>
    </ModalBackdrop>
  );
});

/**
 * From `LG_BREAKPOINT` on, the panel is at least 640 wide. Its padding leaves at least 580 for the
 * content, so `DialogButton`, which is at most 480 wide there, is centred.
 */
const Panel = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    minWidth: 315,
    padding: 15,
    borderRadius: 10,
    backgroundColor: palette.background,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { minWidth: 640, padding: 30 } }),
  },
}));

const Center = variance(View)(() => ({ root: { gap: 10, alignItems: "center", paddingVertical: 40 } }));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 16, textAlign: "center", color: palette.textMain },
}));
