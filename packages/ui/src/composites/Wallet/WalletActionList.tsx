/*
 * Wraps its children in a scroll view inside a plain view. `contentContainerStyle` styles the
 * scrolled content, whereas the other props, such as `style`, apply to the outer view.
 */
import { ScrollView } from "common/views";
import type { ComponentPropsWithRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface Props extends ComponentPropsWithRef<typeof View> {
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function WalletActionList({ children, contentContainerStyle, ...others }: Props) {
  return (
    <View {...others}>
      <ScrollView overScrollMode="never" contentContainerStyle={contentContainerStyle}>
        {children}
      </ScrollView>
    </View>
  );
}
