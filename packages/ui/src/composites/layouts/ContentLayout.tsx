import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { type ComponentPropsWithRef, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { KeyboardAwareScrollView, KeyboardStickyView } from "./onScreenKeyboard";

interface Props extends Pick<ComponentPropsWithRef<typeof KeyboardAwareScrollView>, "ref" | "children"> {
  /** Rendered below the page. While the keyboard is open, it is directly above the keyboard. */
  buttonContent?: ReactNode;
}

/** The minimum distance between the focused field and the button or the keyboard below it. */
const FIELD_OFFSET = 20;

/** A scrolling page in the phone layout, with a button that is always visible. */
export const ContentLayout = observer(function ContentLayout({ ref, children, buttonContent }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [blockHeight, setBlockHeight] = useState(0);
  return (
    <>
      <View style={{ flex: 1, paddingBottom: bottom }}>
        <KeyboardAwareScrollView
          mode="layout"
          ref={ref}
          bottomOffset={buttonContent ? blockHeight + FIELD_OFFSET : FIELD_OFFSET}
          overScrollMode="never"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.growing}
        >
          {children}
        </KeyboardAwareScrollView>
      </View>
      {buttonContent ? (
        <KeyboardStickyView
          offset={{ closed: -bottom }}
          onLayout={({ nativeEvent }) => setBlockHeight(nativeEvent.layout.height)}
        >
          <Block>
            {buttonContent}
            <BottomSafeAreaBackground style={{ bottom: -bottom, height: bottom }} />
          </Block>
        </KeyboardStickyView>
      ) : null}
    </>
  );
});

const Block = variance(View)(({ palette }) => ({
  root: {
    padding: 15,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: "0px -2px 10px #00000014",
    backgroundColor: palette.background,
  },
}));

/**
 * Fills the gap between the button's box and the lower edge of the device. Set `left` and `right`, because on phones a
 * width of 100 % wouldn't include the padding of the box.
 */
const BottomSafeAreaBackground = variance(View)(({ palette }) => ({
  root: { position: "absolute", left: 0, right: 0, backgroundColor: palette.background },
}));

const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
