import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonVariant, SafeAreaInset, SafeAreaLayout } from "ui";
import { CloseAppDarkSvg, CloseAppSvg } from "ui/images";

interface Props {
  onConfirm: () => void;
  onCancel: () => void;
}

export const PromptCloseAppScreen = observer(function PromptCloseAppScreen({ onConfirm, onCancel }: Props) {
  const { appearance, layoutHelperState } = useRoot();
  const strings = useStrings();
  return (
    <SafeAreaLayout insets={layoutHelperState.isLarge ? SafeAreaInset.NONE : SafeAreaInset.BOTTOM}>
      <Question>
        {appearance.isDark ? <CloseAppDarkSvg /> : <CloseAppSvg />}
        <Title accessibilityRole="header">{strings["closeAppScreen.title"]}</Title>
      </Question>
      <Answers>
        <Button variant={ButtonVariant.Primary} title={strings.yes} onPress={onConfirm} />
        <Button variant={ButtonVariant.Danger} title={strings.no} onPress={onCancel} />
      </Answers>
    </SafeAreaLayout>
  );
});

const Question = variance(View)(() => ({ root: { gap: 20, alignItems: "center", padding: 30 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 22, textAlign: "center", color: palette.textPrimary },
}));

const Answers = variance(View)(() => ({ root: { gap: 10, padding: 15 } }));
