import type { ReactElement, Ref } from "react";
import { SectionList as NativeSectionList, type SectionListProps } from "react-native";
import { ScrollView } from "react-native-gesture-handler";

interface Props<Item, Section> extends SectionListProps<Item, Section> {
  ref?: Ref<NativeSectionList<Item, Section>>;
}

/**
 * Uses the scroll view of react-native-gesture-handler, like the other lists. On phones, `RefreshControl` comes from
 * the same library and doesn't work with React Native's own scroll view.
 */
export function SectionList<Item, Section>(props: Props<Item, Section>): ReactElement {
  return (
    <NativeSectionList {...props} renderScrollComponent={(scrollProps) => <ScrollView {...scrollProps} />} />
  );
}
