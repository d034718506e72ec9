/*
 * Shows a translated title with a message below it, or nothing without `texts`. The caller passes
 * text keys, which are looked up in the strings at render time. `isCentered` goes to the block and
 * to both texts, because each has its own part in centring.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { Heading } from "../Heading";

interface Props {
  texts?: { title: TextKey; message: TextKey };
  isCentered?: boolean;
}

/** The message that a currency picker shows if there is nothing to choose from. */
export const SelectionCryptoTopMessage = observer(function SelectionCryptoTopMessage({
  texts,
  isCentered = false,
}: Props) {
  // This hook has to stay above the check of `texts`, because React needs the same hooks on each
  // render.
  const strings = useStrings();
  return texts ? (
    <Block isCentered={isCentered}>
      <Title isCentered={isCentered}>{strings[texts.title]}</Title>
      <Message isCentered={isCentered}>{strings[texts.message]}</Message>
    </Block>
  ) : null;
});

const Block = variance(View)(({ mediaQuery }) => ({
  root: {
    paddingTop: 30,
    paddingBottom: 15,
    paddingHorizontal: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { paddingTop: 0 } }),
  },
  isCentered: { alignItems: "center", paddingTop: 0 },
}));

/**
 * The block's `alignItems` only centres the text boxes. Lines that wrap inside a box need
 * `textAlign` as well.
 */
const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginBottom: 10, fontSize: 20, color: palette.textPrimary },
  isCentered: { textAlign: "center" },
}));

const Message = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    maxWidth: 345,
    fontSize: 14,
    lineHeight: 20,
    color: palette.textAdditional2,
  },
  isCentered: { textAlign: "center" },
}));
