/*
 * Fills the place of a history list with an image, a title and a description, centred in both
 * directions. Both texts are shown exactly as given, so callers must pass translated strings, not
 * text keys.
 */
import { variance } from "common/views";
import { Text, View } from "react-native";
import { Heading } from "ui";
import { HistorySvg } from "ui/images";

/** Shown instead of an empty history list. */
export function EmptyHistoryList({ title, description }: { title: string; description: string }) {
  return (
    <Container>
      <HistorySvg />
      <Title>{title}</Title>
      <Description>{description}</Description>
    </Container>
  );
}

/**
 * `flex: 1` takes up the height that the parent has left, without which there would be no room for
 * centring vertically.
 */
const Container = variance(View)(() => ({
  root: { flex: 1, alignItems: "center", justifyContent: "center", padding: 15 },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    marginTop: 20,
    fontSize: 20,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    marginTop: 10,
    fontSize: 14,
    textAlign: "center",
    color: palette.textSecondary,
  },
}));
