/*
 * Asks whether to delete the account and starts the deletion if the user agrees. The delete button
 * calls `submit`, which relies on the callbacks given to useChangeWithTwoFa: one tells whether a
 * code is needed, one sends the deletion without a code, and one moves on to the prompt for the
 * code. Errors either end the prompt or appear in it above the buttons.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { showError, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, type ViewStyle } from "react-native";
import { Button, ButtonVariant, ErrorMarkdown, SheetOrDialog, SheetOrDialogBody, useIsDimensions } from "ui";
import { BucketLightSvg, BucketSvg } from "ui/images";
import { useAppNavigation } from "../../../appNavigation";
import { useChangeWithTwoFa } from "../../../parts";
import { useDeleteAccount } from "./useDeleteAccount";

/** Asks for confirmation before the account is deleted. */
export const PromptAccountDeletionBinding = observer(function PromptAccountDeletionBinding() {
  const root = useRoot();
  const { appearance, location, twoFaHelper } = root;
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const deleteAccount = useDeleteAccount();
  // Whether a code is needed is found out before anything is deleted. Leaving the prompt during
  // that question must prevent the deletion, but once the deletion has been sent it runs to its
  // end. The tests beside this file check both.
  const { submit, cancel, isSending, getError } = useChangeWithTwoFa({
    isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForAccountDeletion(),
    send: () => deleteAccount(),
    onCodeNeeded: () => appNavigation.replace("PromptOtpToDeleteAccount"),
    // An error that names no unanswered call counts as a refusal: it is shown with a link to the
    // support, and the user is taken home. For an unanswered call this handler does nothing but
    // return false, so the user stays in the prompt.
    onError(error) {
      const isRefused = error.unansweredCall === undefined;
      if (isRefused) {
        showError(root, error, { link: urlLinks.support, variant: "info" });
        appNavigation.home();
      }
      return isRefused;
    },
  });
  const isWide = useIsDimensions("lg");
  const Picture = appearance.isDark ? BucketLightSvg : BucketSvg;
  // `cancel` runs when the closing starts, not when it has finished. The sheet takes a while to
  // slide away, and an answer arriving in that time could otherwise still set off the deletion.
  return (
    <SheetOrDialog
      title={strings["deleteAccountModal.title"]}
      onCloseStart={cancel}
      onClose={appNavigation.back}
    >
      <Body>
        {isWide && <Picture width={120} height={120} />}
        <Description>{strings["deleteAccountModal.description"]}</Description>
        <ErrorMarkdown onPress={(link) => void location.open(link)}>{getError()}</ErrorMarkdown>
        <Button
          testID="approve-remove-cancel"
          variant={ButtonVariant.Primary}
          title={strings["deleteAccountModal.cancel"]}
          style={{ alignSelf: "stretch" }}
          onPress={appNavigation.back}
        />
        <Button
          testID="approve-remove-btn"
          variant={ButtonVariant.Danger}
          title={strings["deleteAccountModal.delete"]}
          isLoading={isSending}
          style={{ alignSelf: "stretch" }}
          onPress={() => submit(undefined)}
        />
      </Body>
    </SheetOrDialog>
  );
});

const Body = variance(SheetOrDialogBody)(({ mediaQuery }) => ({
  root: {
    alignItems: "center",
    gap: 20,
    ...mediaQuery<ViewStyle>({ 0: { padding: 15 }, [LG_BREAKPOINT]: { padding: 20 } }),
  },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 15,
    lineHeight: 21,
    textAlign: "center",
    color: palette.textMain,
  },
}));
