/*
 * Measures the icon when it is pressed and opens a `TooltipModal` at that position, with a title,
 * a text and a button that closes it. The press goes through `runAfterKeyboardDismiss` to `show`,
 * which stores the position and sets `isOpen`. The bubble is only mounted while `isOpen` is true,
 * and both its button and its `onClose` end in `close`.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { type StyleProp, Text, View, type ViewStyle } from "react-native";
import { Heading } from "../../controls";
import { InfoSvg } from "../../icons";
import { useIsDimensions } from "../../theme";
import { runAfterKeyboardDismiss } from "../layouts/onScreenKeyboard";
import { Overlay } from "../Overlay";
import { TooltipModal, type TooltipPosition, TooltipVariant } from "./TooltipModal";

interface Props {
  title: string;
  text: string;
  closeText: string;
  variant?: TooltipVariant;
  /** The style of the button around the icon. */
  style?: StyleProp<ViewStyle>;
}

/** An icon that opens an explanation of whatever is next to it. */
export const Tooltip = observer(function Tooltip({
  title,
  text,
  closeText,
  variant = TooltipVariant.Primary,
  style,
}: Props) {
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  // The view around the button. It has `collapsable={false}`, because Android may otherwise leave
  // it out of the native hierarchy, and then it couldn't be measured.
  const icon = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [position, setPosition] = useState<TooltipPosition>({ x: 0, y: 0 });

  // `measure` answers in a callback, so the bubble is opened there, once its position is known. If
  // the icon has been unmounted before this runs, nothing opens.
  const show = () => {
    icon.current?.measure((_x, _y, _width, height, pageX, pageY) => {
      // `TooltipModal` expects the upper edge of the icon in the wide layout and the lower edge on
      // phones. For an icon at 100 that is 22 high, that is 100 or 122, and a bubble below it
      // starts at 130 or 137.
      setPosition({ x: Math.floor(pageX), y: Math.floor(isWide ? pageY : pageY + height) });
      setIsOpen(true);
    });
  };
  const close = () => setIsOpen(false);

  return (
    <>
      <View ref={icon} collapsable={false}>
        <TouchableOpacity
          style={style}
          hitSlop={10}
          accessibilityLabel={title}
          accessibilityState={{ expanded: isOpen }}
          onPress={() => runAfterKeyboardDismiss(show)}
        >
          <InfoSvg color={isOpen ? palette.primary : palette.uiAdditional1} />
        </TouchableOpacity>
      </View>
      {isOpen && (
        <Overlay>
          <TooltipModal visible position={position} variant={variant} onClose={close}>
            <Header>
              <InfoSvg color="#fff" />
              <Title>{title}</Title>
            </Header>
            <Body>
              <Message>{text}</Message>
              <CloseButton onPress={close} hitSlop={10}>
                <CloseText>{closeText}</CloseText>
              </CloseButton>
            </Body>
          </TooltipModal>
        </Overlay>
      )}
    </>
  );
});

/**
 * Has no background of its own, so the colour of the variant shows through from the bubble.
 */
const Header = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", padding: 10 } }));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, marginLeft: 10, fontSize: 14, color: palette.whitey },
}));

const Body = variance(View)(({ palette }) => ({
  root: { padding: 10, paddingRight: 20, borderRadius: 6, backgroundColor: palette.uiAdditional2 },
}));

const Message = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), lineHeight: 22, color: palette.textPrimary },
}));

const CloseButton = variance(TouchableOpacity)(() => ({ root: { alignSelf: "flex-end", marginTop: 15 } }));

const CloseText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), color: palette.info },
}));
