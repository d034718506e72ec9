import type { ReactElement, Ref } from "react";
import { SectionList as NativeSectionList, type SectionListProps } from "react-native";
import { ScrollView } from "react-native-gesture-handler";

interface Props<Item, Section> extends SectionListProps<Item, Section> {
  ref?: Ref<NativeSectionList<Item, Section>>;
}

/**
 * Uses the same scroll view as the other lists. On phones, `RefreshControl` only works with a scroll view from the same
 * library.
 */
export function SectionList<Item, Section>(props: Props<Item, Section>): ReactElement {
  return (
    <NativeSectionList {...props} renderScrollComponent={(scrollProps) => <ScrollView {...scrollProps} />} />
  );
}
