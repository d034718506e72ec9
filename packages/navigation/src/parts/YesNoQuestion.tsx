import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Button, ButtonVariant, Heading, SafeAreaInset, SafeAreaLayout } from "ui";

interface Props {
  picture: ReactNode;
  title: string;
  noVariant?: ButtonVariant;
  onConfirm: () => void;
  onCancel: () => void;
}

/** A question with two buttons. It fills a sheet or a dialog. */
export const YesNoQuestion = observer(function YesNoQuestion({
  picture,
  title,
  noVariant = ButtonVariant.Danger,
  onConfirm,
  onCancel,
}: Props) {
  const strings = useStrings();
  return (
    <SafeAreaLayout insets={SafeAreaInset.BOTTOM}>
      <Question>
        {picture}
        <Title>{title}</Title>
      </Question>
      <Answers>
        <Button variant={ButtonVariant.Primary} title={strings.yes} onPress={onConfirm} />
        <Button variant={noVariant} title={strings.no} onPress={onCancel} />
      </Answers>
    </SafeAreaLayout>
  );
});

const Question = variance(View)(() => ({ root: { gap: 20, alignItems: "center", padding: 30 } }));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 22, textAlign: "center", color: palette.textPrimary },
}));

const Answers = variance(View)(() => ({ root: { gap: 10, padding: 15 } }));
