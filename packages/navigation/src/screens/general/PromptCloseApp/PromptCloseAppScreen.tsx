/*
 * Asks whether to close the app, with a picture that suits the dark or light appearance, and
 * passes both callbacks on to `YesNoQuestion` unchanged.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { CloseAppDarkSvg, CloseAppSvg } from "ui/images";
import { YesNoQuestion } from "../../../parts";

interface Props {
  onConfirm: () => void;
  onCancel: () => void;
}

export const PromptCloseAppScreen = observer(function PromptCloseAppScreen(answers: Props) {
  const { appearance } = useRoot();
  const strings = useStrings();
  return (
    <YesNoQuestion
      {...answers}
      picture={appearance.isDark ? <CloseAppDarkSvg /> : <CloseAppSvg />}
      title={strings["closeAppScreen.title"]}
    />
  );
});
