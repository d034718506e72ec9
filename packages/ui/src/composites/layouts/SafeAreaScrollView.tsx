/*
 * Renders a scroll view with a safe-area view nested in its content container, so that the space
 * for the device's bars scrolls with the content. The caller's `contentContainerStyle` is divided
 * between these two views.
 */
import { SafeAreaView, ScrollView } from "common/views";
import { observer } from "mobx-react-lite";
import { type ComponentPropsWithRef, useMemo } from "react";
import { StyleSheet } from "react-native";
import { canNestScrolling } from "./canNestScrolling";
import { KeyboardAvoidingPage, type KeyboardProps } from "./KeyboardAvoidingPage";
import { type ExtraSpace, type Insets, translateEdges } from "./SafeAreaInset";
import { splitViewStyle } from "./splitViewStyle";
import { useExtraStyle } from "./useExtraStyle";

export interface SafeAreaScrollViewProps extends ComponentPropsWithRef<typeof ScrollView>, KeyboardProps {
  insets?: Insets;
  extra?: ExtraSpace;
}

/** Like `SafeAreaLayout`, for content that scrolls. */
export const SafeAreaScrollView = observer(function SafeAreaScrollView({
  insets,
  extra,
  contentContainerStyle,
  children,
  keyboardAvoiding,
  ...others
}: SafeAreaScrollViewProps) {
  // Comes before `inner` in the style list, so the caller's own padding wins: with `extra.bottom`
  // 15 and `paddingBottom` 10, 10 remains, and the safe area is added to that.
  const extraStyle = useExtraStyle(insets, extra);
  // `flatten` returns undefined for a missing style, on which `Object.entries` in `splitViewStyle`
  // would throw.
  const { inner, outer, other } = useMemo(
    () => splitViewStyle(StyleSheet.flatten(contentContainerStyle) ?? {}),
    [contentContainerStyle],
  );
  return (
    <KeyboardAvoidingPage keyboardAvoiding={keyboardAvoiding}>
      <ScrollView
        overScrollMode="never"
        nestedScrollEnabled={canNestScrolling(others)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.growing, outer, other]}
        {...others}
      >
        <SafeAreaView edges={translateEdges(insets)} style={[styles.growing, extraStyle, inner, other]}>
          {children}
        </SafeAreaView>
      </ScrollView>
    </KeyboardAvoidingPage>
  );
});

/**
 * Both nested views need this. If either didn't grow, short content couldn't fill the screen, and
 * a `PageFooter` wouldn't reach the bottom.
 */
const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
