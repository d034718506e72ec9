/*
 * Asks the user to confirm the sign-out, with a picture that depends on the theme. It decides
 * nothing itself: both callbacks go to `YesNoQuestion` unchanged, so their names must match its
 * props.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ButtonVariant } from "ui";
import { HeartDarkSvg, HeartSvg } from "ui/images";
import { YesNoQuestion } from "../../../parts";

interface Props {
  onConfirm: () => void;
  onCancel: () => void;
}

export const PromptSignOutScreen = observer(function PromptSignOutScreen(answers: Props) {
  const { appearance } = useRoot();
  const strings = useStrings();
  return (
    <YesNoQuestion
      {...answers}
      picture={appearance.isDark ? <HeartSvg /> : <HeartDarkSvg />}
      title={strings["promptSignOut.title"]}
      noVariant={ButtonVariant.DangerFill}
    />
  );
});
