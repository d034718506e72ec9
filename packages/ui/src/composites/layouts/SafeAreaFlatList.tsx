/*
 * Renders a flat list whose safe area scrolls with the rows. The extra space becomes padding of
 * the content container, while the safe area goes into wrappers around the header and footer. The
 * remaining props are spread last, so a caller can replace defaults such as `nestedScrollEnabled`.
 */
import { FlatList } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactElement, Ref } from "react";
import type { FlatListProps } from "react-native";
import { canNestScrolling } from "./canNestScrolling";
import { KeyboardAvoidingPage, type KeyboardProps } from "./KeyboardAvoidingPage";
import type { ExtraSpace, Insets } from "./SafeAreaInset";
import { scrollProps } from "./scrollProps";
import { useEndReachedHandler } from "./useEndReachedHandler";
import { useListContentStyle } from "./useListContentStyle";
import { useListGutters } from "./useListGutters";

/**
 * The props for reaching the end and for visible rows are left out because `useEndReachedHandler`
 * takes over both, with a distance of its own.
 */
export interface SafeAreaFlatListProps<Item>
  extends Omit<
      FlatListProps<Item>,
      "renderScrollComponent" | "onEndReached" | "onEndReachedThreshold" | "onViewableItemsChanged"
    >,
    KeyboardProps {
  ref?: Ref<FlatList<Item>>;
  insets?: Insets;
  extra?: ExtraSpace;
  /**
   * Called when the user gets close to the last row. May be called again before more rows have arrived. Return false if
   * loading has failed, so that this function is called again after a while.
   */
  onEndReached?: () => unknown;
}

export const SafeAreaFlatList = observer(function SafeAreaFlatList<Item>({
  insets,
  extra,
  contentContainerStyle,
  ListHeaderComponent,
  ListFooterComponent,
  onEndReached,
  keyboardAvoiding,
  ...others
}: SafeAreaFlatListProps<Item>) {
  const contentStyle = useListContentStyle(insets, extra, contentContainerStyle);
  const gutters = useListGutters(insets, ListHeaderComponent, ListFooterComponent);
  // Missing data counts as 0 rows. With 20 rows of which 6 are visible, loading starts once the
  // last visible index is 8, because 8 + 2 * 6 = 20. Lists don't allow this handler to change, so
  // a list must keep or lack `onEndReached` for its whole life.
  const onViewableItemsChanged = useEndReachedHandler(others.data?.length ?? 0, onEndReached);
  return (
    <KeyboardAvoidingPage keyboardAvoiding={keyboardAvoiding}>
      <FlatList
        {...scrollProps}
        overScrollMode="never"
        nestedScrollEnabled={canNestScrolling(others)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={contentStyle}
        {...gutters}
        onViewableItemsChanged={onEndReached && onViewableItemsChanged}
        {...(others as ComponentProps<typeof FlatList<Item>>)}
      />
    </KeyboardAvoidingPage>
  );
}) as <Item>(props: SafeAreaFlatListProps<Item>) => ReactElement;
