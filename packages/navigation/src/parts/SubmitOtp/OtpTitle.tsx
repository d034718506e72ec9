import { variance } from "common/views";
import { Heading } from "ui";

/** Splits the title into two lines with about the same number of words. */
export function OtpTitle({ text }: { text: string }) {
  const words = text.split(" ");
  const middle = Math.floor(words.length / 2);
  return <Title>{`${words.slice(0, middle).join(" ")}\n${words.slice(middle).join(" ")}`}</Title>;
}

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 22,
    lineHeight: 28,
    textAlign: "center",
    color: palette.textMain,
  },
}));
