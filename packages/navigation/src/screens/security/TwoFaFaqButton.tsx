/*
 * Draws a link button whose look, title and target are fixed here. The caller's props are spread
 * first and limited to a test ID and a style, so they can't replace the press handler or the
 * title.
 */
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Button, ButtonColor, ButtonIconPosition, type ButtonProps, ButtonVariant } from "ui";
import { OpenLinkSVG } from "ui/icons";

/** Opens the help page about two-factor authentication. */
export const TwoFaFaqButton = observer(function TwoFaFaqButton(props: Pick<ButtonProps, "testID" | "style">) {
  const { location } = useRoot();
  const strings = useStrings();
  return (
    <Button
      {...props}
      variant={ButtonVariant.PrimaryLight}
      color={ButtonColor.Secondary}
      Icon={OpenLinkSVG}
      iconPosition={ButtonIconPosition.Right}
      title={strings["twoFaWelcomeScreen.body.buttonMore"]}
      onPress={() => void location.open(urlLinks.whatIs2FaAuthentication)}
    />
  );
});
