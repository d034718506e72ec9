/*
 * Renders a list with sections whose safe area scrolls with the rows: the content container gets
 * the extra space, and the header and footer are wrapped in the safe area. Unlike
 * `SafeAreaFlatList`, it leaves `onEndReached` to the list itself.
 */
import { SectionList } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactElement } from "react";
import type { SectionListProps } from "react-native";
import { KeyboardAvoidingPage, type KeyboardProps } from "./KeyboardAvoidingPage";
import type { ExtraSpace, Insets } from "./SafeAreaInset";
import { useListContentStyle } from "./useListContentStyle";
import { useListGutters } from "./useListGutters";

interface SafeAreaSectionListProps<Item, Section> extends SectionListProps<Item, Section>, KeyboardProps {
  ref?: ComponentProps<typeof SectionList<Item, Section>>["ref"];
  insets?: Insets;
  extra?: ExtraSpace;
}

/**
 * The cast gives the observed component its type parameters, so that callers get their own item
 * and section types in `renderItem`.
 */
export const SafeAreaSectionList = observer(function SafeAreaSectionList<Item, Section>({
  insets,
  extra,
  contentContainerStyle,
  ListHeaderComponent,
  ListFooterComponent,
  keyboardAvoiding,
  ...others
}: SafeAreaSectionListProps<Item, Section>) {
  const contentStyle = useListContentStyle(insets, extra, contentContainerStyle);
  // Without `insets`, the header and footer are passed on unwrapped.
  const gutters = useListGutters(insets, ListHeaderComponent, ListFooterComponent);
  return (
    <KeyboardAvoidingPage keyboardAvoiding={keyboardAvoiding}>
      <SectionList
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={contentStyle}
        {...gutters}
        {...others}
      />
    </KeyboardAvoidingPage>
  );
}) as <Item, Section>(props: SafeAreaSectionListProps<Item, Section>) => ReactElement;
