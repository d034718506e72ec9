import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import { Text, View } from "react-native";
import { ModalContainer } from "../../controls";
import { CrossSvg } from "../../icons";
import { useBackPress, useModalFocus } from "../Overlay";

interface Props {
  onClose: () => void;
  title?: string;
  width?: number;
  children: ReactNode;
}

/** A card in the middle of a wide window, where the phone has a sheet. It stays until the user answers. */
export const Dialog = observer(function Dialog({ onClose, title, width = 380, children }: Props) {
  const strings = useStrings();
  const dialog = useRef<View>(null);
  useModalFocus(dialog, true);
  useBackPress(true, onClose);
  return (
    <Backdrop ref={dialog} role="dialog" aria-modal tabIndex={-1}>
      <Card style={{ width }}>
        <Close
          testID="close"
          accessibilityLabel={strings["preCloseWindow.button"]}
          hitSlop={10}
          onPress={onClose}
        >
          <CloseIcon />
        </Close>
        {title !== undefined && <Title accessibilityRole="header">{title}</Title>}
        {children}
      </Card>
    </Backdrop>
  );
});

/** Takes the focus, which needs no mark on something of the window's size. */
const Backdrop = variance(ModalContainer)(({ palette, chroma }) => ({
  root: {
    outlineStyle: "solid",
    outlineWidth: 0,
    backgroundColor: chroma(palette.blackout).alpha(0.7).hex(),
  },
}));

const Card = variance(View)(({ palette }) => ({
  root: { maxWidth: "100%", maxHeight: "100%", borderRadius: 10, backgroundColor: palette.background },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    paddingTop: 30,
    paddingHorizontal: 60,
    fontSize: 20,
    textAlign: "center",
    color: palette.textMain,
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
    backgroundColor: palette.uiSecondary,
  },
}));

const CloseIcon = variance(CrossSvg)(
  () => ({ root: {} }),
  ({ palette }) => ({ color: palette.whitey, width: 18, height: 18 }),
);
