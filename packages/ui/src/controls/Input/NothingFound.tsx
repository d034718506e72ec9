import { variance } from "common/views";
import { Text, View } from "react-native";

interface Props {
  title: string;
  /** A hint for the user, such as "Please try another search." */
  text: string;
}

/** Replaces the list below a search field if nothing matches. */
export function NothingFound({ title, text }: Props) {
  return (
    <Block accessibilityLiveRegion="polite">
      <Title>{title}</Title>
      <Description>{text}</Description>
    </Block>
  );
}

const Block = variance(View)(() => ({ root: { gap: 10, padding: 30 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, textAlign: "center", color: palette.textPrimary },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, textAlign: "center", color: palette.textAdditional2 },
}));
