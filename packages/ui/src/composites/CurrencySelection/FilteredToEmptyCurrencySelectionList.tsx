/*
 * Shows the full list of currencies under a message that the search found nothing, so the user can
 * still pick one. The message is passed as the list's `ListHeader` and is also exported on its
 * own, with its picture and texts as props. At `LG_BREAKPOINT` it changes from a centred column to
 * a row with left-aligned texts.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { Heading } from "../../controls";
import { UfoDarkSvg, UfoLightSvg } from "../../images";
import type { CurrencySelectionListItemData } from "../CurrencyRows";
import { CurrencySelectionList, type CurrencySelectionListProps } from "./CurrencySelectionList";

/**
 * Takes its types from the list's own props, so the two can't drift apart. `allCurrencies` has to
 * be the unfiltered list, because a filtered one would be empty here. The cast at the end of the
 * component keeps `Item` generic, so the props stay typed with the caller's own item type.
 */
type Props<Item extends CurrencySelectionListItemData> = Pick<
  CurrencySelectionListProps<Item>,
  "onCurrencyPress" | "refreshControl" | "extra"
> & { allCurrencies: readonly Item[] };

/** Tells the user that nothing matches the search, above a list of all currencies. */
export const FilteredToEmptyCurrencySelectionList = observer(function FilteredToEmptyCurrencySelectionList<
  Item extends CurrencySelectionListItemData,
>({ allCurrencies, onCurrencyPress, refreshControl, extra }: Props<Item>) {
  const { appearance } = useRoot();
  const strings = useStrings();
  const Picture = appearance.isDark ? UfoDarkSvg : UfoLightSvg;
  return (
    <CurrencySelectionList
      currencies={allCurrencies}
      onCurrencyPress={onCurrencyPress}
      refreshControl={refreshControl}
      extra={extra}
      ListHeader={
        <FilteredToEmptyCurrencySelectionTopMessage
          TopView={<Picture width={120} height={120} style={styles.picture} />}
          title={strings["deposit.buy.coinNotFound.title"]}
          description={strings["deposit.buy.coinNotFound.description"]}
        />
      }
    />
  );
}) as <Item extends CurrencySelectionListItemData>(props: Props<Item>) => ReactElement;

interface MessageProps {
  /**
   * A finished element, not a component, so the caller decides on its size and margins.
   */
  TopView: ReactElement;
  title: string;
  description: string;
}

export function FilteredToEmptyCurrencySelectionTopMessage({ TopView, title, description }: MessageProps) {
  return (
    <Block>
      {TopView}
      <Texts>
        <Title>{title}</Title>
        <Description>{description}</Description>
      </Texts>
    </Block>
  );
}

/**
 * The media query is spread last, because it has to override the narrow values: the vertical
 * padding, for example, drops from 30 to 0.
 */
const Block = variance(View)(({ mediaQuery }) => ({
  root: {
    alignItems: "center",
    paddingVertical: 30,
    paddingHorizontal: 15,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: {
        flexDirection: "row",
        gap: 15,
        marginBottom: 15,
        paddingVertical: 0,
        paddingHorizontal: 0,
      },
    }),
  },
}));

/**
 * Views don't shrink by default in React Native. Without this, a long description would push past
 * the edge of the wide row instead of wrapping beside the picture.
 */
const Texts = variance(View)(() => ({ root: { flexShrink: 1 } }));

const Title = variance(Heading)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 20,
    textAlign: "center",
    color: palette.textMain,
    ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { textAlign: "left" } }),
  },
}));

const Description = variance(Text)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("500"),
    marginTop: 10,
    fontSize: 14,
    textAlign: "center",
    color: palette.textAdditional2,
    ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { textAlign: "left" } }),
  },
}));

/**
 * In the narrow column this adds to the padding of `Block`, so the picture starts 30 + 15 = 45
 * below the top.
 */
const styles = StyleSheet.create({ picture: { marginVertical: 15 } });
