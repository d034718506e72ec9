import { variance } from "common/views";
import { Text } from "react-native";

/** Stands on two lines of about as many words. */
export function OtpTitle({ text }: { text: string }) {
  const words = text.split(" ");
  const middle = Math.floor(words.length / 2);
  return (
    <Title accessibilityRole="header">
      {`${words.slice(0, middle).join(" ")}\n${words.slice(middle).join(" ")}`}
    </Title>
  );
}

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 22,
    lineHeight: 28,
    textAlign: "center",
    color: palette.textMain,
  },
}));
