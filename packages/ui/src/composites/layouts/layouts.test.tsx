/*
 * Checks the layouts by rendering them inside a simulated safe area and reading the computed
 * styles of the resulting elements. The expected numbers rest on a safe area of 30 at the top and
 * 40 at the bottom. Elements are found from a test ID and then through their parents, so an
 * additional wrapper in a layout would break these tests even if it looked the same.
 */
import { createTestRoot } from "core/testing";
import type { ReactNode } from "react";
import { Text, type ViewStyle } from "react-native";
import { expect, it } from "vitest";
import { renderWithRoot, SimulatedSafeArea } from "../../testing";
import {
  ContentLayout,
  type ExtraSpace,
  type Insets,
  SafeAreaFlatList,
  SafeAreaInset,
  SafeAreaLayout,
  SafeAreaScrollView,
} from ".";

const { NONE, TOP, BOTTOM } = SafeAreaInset;

async function renderOnPhone(children: ReactNode) {
  const { root } = await createTestRoot();
  return renderWithRoot(root, <SimulatedSafeArea>{children}</SimulatedSafeArea>);
}

// Three values mean top, sides and bottom. In the first case, the bottom is 40 + 15 = 55. An empty
// list or `NONE` drops the extra space, but undefined keeps it and adds no safe area, hence 15 in
// the fourth case. There, `paddingTop` 0 and `paddingBottom` 15 also win over the later `padding`
// of 20, because specific properties beat the shorthand. In the last case, the style's 10 replaces
// the extra 15, and 10 + 40 = 50.
it.each<[insets: Insets | undefined, extra: ExtraSpace | undefined, style: ViewStyle, padding: string]>([
  [[BOTTOM, TOP], { bottom: 15 }, {}, "30px 0px 55px"],
  [[], { bottom: 15 }, {}, "0px"],
  [NONE, { bottom: 15 }, { padding: 20 }, "20px"],
  [undefined, { bottom: 15 }, { padding: 20 }, "0px 20px 15px"],
  [BOTTOM, undefined, { padding: 20 }, "20px 20px 40px"],
  [BOTTOM, { bottom: 15 }, { paddingBottom: 10 }, "0px 0px 50px"],
])(
  "calculates the padding of a page from the insets %j, the extra space %j and the style %j: %s",
  async (insets, extra, style, padding) => {
    // Both layouts must give the same result, although the scroll view spreads the style over two
    // views.
    const { find } = await renderOnPhone(
      <>
        <SafeAreaLayout testID="page" insets={insets} extra={extra} style={style} />
        <SafeAreaScrollView insets={insets} extra={extra} contentContainerStyle={style}>
          <Text testID="text" />
        </SafeAreaScrollView>
      </>,
    );
    expect(getComputedStyle(find("page")).padding).toBe(padding);
    expect(getComputedStyle(find("text").parentElement as Element).padding).toBe(padding);
  },
);

it("splits the style of a scrolling page between its two nested views", async () => {
  const { find } = await renderOnPhone(
    <SafeAreaScrollView
      insets={NONE}
      contentContainerStyle={[{ margin: 1 }, { margin: 5, paddingTop: 6, backgroundColor: "red" }]}
    >
      <Text testID="text" />
    </SafeAreaScrollView>,
  );
  // The parent of the text is the safe-area view, and the parent of that is the content container
  // of the scroll view.
  const inner = find("text").parentElement as Element;
  const outer = inner.parentElement as Element;
  expect(getComputedStyle(inner)).toMatchObject({
    margin: "0px",
    paddingTop: "6px",
    backgroundColor: "rgb(255, 0, 0)",
  });
  // The margin is 5 rather than 1 because later styles win when the array is flattened. The colour
  // is neither an inner nor an outer property, so both views have it.
  expect(getComputedStyle(outer)).toMatchObject({
    margin: "5px",
    paddingTop: "0px",
    backgroundColor: "rgb(255, 0, 0)",
  });
});

it("adds the safe area to the header and footer of a list, so that this space scrolls with the rows", async () => {
  const { find, page } = await renderOnPhone(
    <SafeAreaFlatList
      insets={SafeAreaInset.ALL}
      extra={{ bottom: 15 }}
      data={["row"]}
      renderItem={({ item }) => <Text testID={item} />}
      ListFooterComponent={() => <Text testID="footer" />}
    />,
  );
  // Keeps the paddings in document order: container, header, footer. The header appears although
  // the list has none, because its wrapper is rendered even without content. Comparing the whole
  // array also shows that no other element adds the safe area a second time.
  const paddings = [...page.querySelectorAll("*")]
    .map((element) => getComputedStyle(element).padding)
    .filter((padding) => padding !== "" && padding !== "0px");
  expect(paddings).toEqual(["0px 0px 15px", "30px 0px 0px", "0px 0px 40px"]);
  expect(getComputedStyle(find("footer").parentElement as Element).paddingBottom).toBe("40px");
});

it("keeps the button of a form above the system's navigation bar, and covers the gap below the button", async () => {
  const { find } = await renderOnPhone(
    <ContentLayout buttonContent={<Text testID="button" />}>
      <Text testID="field" />
    </ContentLayout>,
  );
  // The block around the button is moved up by the 40 of the bottom safe area. Its last child
  // hangs 40 below it and is just as tall, so it fills the gap that this leaves.
  const block = find("button").parentElement;
  expect(getComputedStyle(block?.parentElement as Element).transform).toBe("translateY(-40px)");
  expect(getComputedStyle(block?.lastElementChild as Element)).toMatchObject({
    bottom: "-40px",
    height: "40px",
  });
});
