import { SectionList } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactElement } from "react";
import { type SectionListProps, StyleSheet } from "react-native";
import { type KeyboardProps, KeyboardWrapper, splitKeyboardProps } from "./KeyboardWrapper";
import type { ExtraSpace, Insets } from "./SafeAreaInset";
import { useExtraStyle } from "./useExtraStyle";
import { useListGutters } from "./useListGutters";

export interface SafeAreaSectionListProps<Item, Section>
  extends SectionListProps<Item, Section>,
    KeyboardProps {
  ref?: ComponentProps<typeof SectionList<Item, Section>>["ref"];
  insets?: Insets;
  extra?: ExtraSpace;
}

/** A list that scrolls, its rows grouped under headings. */
export const SafeAreaSectionList = observer(function SafeAreaSectionList<Item, Section>({
  insets,
  extra,
  contentContainerStyle,
  ListHeaderComponent,
  ListFooterComponent,
  ...props
}: SafeAreaSectionListProps<Item, Section>) {
  const { keyboardAvoiding, others } = splitKeyboardProps(props);
  const extraStyle = useExtraStyle(insets, extra);
  const gutters = useListGutters(insets, ListHeaderComponent, ListFooterComponent);
  return (
    <KeyboardWrapper keyboardAvoiding={keyboardAvoiding}>
      <SectionList
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[extraStyle, styles.growing, contentContainerStyle]}
        {...gutters}
        {...others}
      />
    </KeyboardWrapper>
  );
}) as <Item, Section>(props: SafeAreaSectionListProps<Item, Section>) => ReactElement;

const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
