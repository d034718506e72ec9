/*
 * Centres a picture, a title and a description below each other, with optional content at the end.
 * The caller passes text keys, which are translated here, so the texts follow the chosen language.
 */
import { variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";

interface Props {
  /**
   * A rendered element such as `<CircleStatisticSvg />`, not a component: it is inserted as it is.
   */
  Picture: ReactNode;
  title: TextKey;
  text: TextKey;
  children?: ReactNode;
}

export const InfoBlock = observer(function InfoBlock({ Picture, title, text, children }: Props) {
  const strings = useStrings();
  return (
    <Content>
      {Picture}
      <Title>{strings[title]}</Title>
      <Description>{strings[text]}</Description>
      {children}
    </Content>
  );
});

const Content = variance(View)(() => ({
  root: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 15 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, textAlign: "center", color: palette.textPrimary },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 15,
    lineHeight: 21,
    textAlign: "center",
    color: palette.textAdditional1,
  },
}));
