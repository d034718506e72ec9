import type { ReactElement, Ref } from "react";
import { SectionList as NativeSectionList, type SectionListProps } from "react-native";
import { ScrollView } from "react-native-gesture-handler";

interface Props<Item, Section> extends SectionListProps<Item, Section> {
  ref?: Ref<NativeSectionList<Item, Section>>;
}

/** Scrolls as the other lists do: phones know the pull that refreshes it only from views of the same library. */
export function SectionList<Item, Section>(props: Props<Item, Section>): ReactElement {
  return (
    <NativeSectionList {...props} renderScrollComponent={(scrolling) => <ScrollView {...scrolling} />} />
  );
}
