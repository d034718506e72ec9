import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { View, type ViewStyle } from "react-native";
import { Heading } from "../Heading";

interface Props {
  title: string;
  /** Adds padding beside and below the heading in the wide layout. */
  isLg?: boolean;
}

/** The heading of a section of a currency picker. */
export function SelectionCryptoTitle({ title, isLg = false }: Props) {
  return (
    <Block isLg={isLg}>
      <Title>{title}:</Title>
    </Block>
  );
}

const Block = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    paddingHorizontal: 15,
    backgroundColor: palette.background,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { paddingHorizontal: 0 } }),
  },
  isLg: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { paddingHorizontal: 15, paddingBottom: 10 } }),
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("bold"),
    paddingTop: 20,
    paddingBottom: 10,
    fontSize: 18,
    color: palette.textMain,
  },
}));
