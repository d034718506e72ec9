import { SafeAreaView } from "common/views";
import { type ComponentType, createElement, isValidElement, type ReactElement, useMemo } from "react";
import { type Insets, SafeAreaInset, sumInsets } from "./SafeAreaInset";

type ListPart = ComponentType | ReactElement | null | undefined;

function renderAnyway(content: ListPart): ReactElement | null | undefined {
  return !content || isValidElement(content) ? content : createElement(content as ComponentType);
}

function useGutter(edge: "top" | "bottom", isKept: boolean, content: ListPart): ListPart {
  return useMemo(
    () => (isKept ? <SafeAreaView edges={[edge]}>{renderAnyway(content)}</SafeAreaView> : content),
    [edge, isKept, content],
  );
}

/** Adds the safe area to the header and footer of a list, so that the added space scrolls with the rows. */
export function useListGutters(insets: Insets = SafeAreaInset.NONE, header: ListPart, footer: ListPart) {
  const edges = sumInsets(insets);
  return {
    ListHeaderComponent: useGutter("top", (edges & SafeAreaInset.TOP) !== 0, header),
    ListFooterComponent: useGutter("bottom", (edges & SafeAreaInset.BOTTOM) !== 0, footer),
  };
}
