/*
 * Builds a prompt for the provider named in the route and offers two ways on from it.
 * `providerKind` selects the picture and the name, and is passed on if the user chooses to
 * disable. The account and the loaded channels decide whether the prompt may be shown at all.
 */
import { TwoFaProviderKind } from "api";
import { useTheme } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ButtonColor, ButtonVariant } from "ui";
import { TgSvg } from "ui/icons";
import { KeysSvg, LockSecureSvg } from "ui/images";
import { type ScreenProps, useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { TwoButtonPrompt } from "../prompts";
import { PROVIDERS } from "../providers";

/**
 * Needs an entry for every kind that the route can name, because the result of the lookup is
 * rendered as a component, and React can't render `undefined`.
 */
const PICTURES = {
  [TwoFaProviderKind.Common]: LockSecureSvg,
  [TwoFaProviderKind.Telegram]: TgSvg,
  [TwoFaProviderKind.Akm]: KeysSvg,
};

/**
 * Shown when the user presses a provider of one-time codes that is already in use. Lets them disable two-factor
 * authentication or open its settings.
 */
export const PromptTwoFaChannelInfoBinding = observer(function PromptTwoFaChannelInfoBinding(
  screen: ScreenProps<"PromptTwoFaChannelInfo">,
) {
  const { accountStore, translation, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  const appNavigation = useAppNavigation();
  const { providerKind } = screen.route.params;
  // `find` may return `undefined`, so the text below checks `provider` before it reads the title.
  const provider = PROVIDERS.find(({ kind }) => kind === providerKind);
  const Picture = PICTURES[providerKind];
  const { account } = accountStore;
  // Leave if the user doesn't have this provider. A deep link may name any provider.
  const isUnused = account && !(account.tfa && twoFaSettingsState.channels.includes(providerKind));
  // Without an account, `isUnused` isn't `true`, so the prompt stays open while the account is
  // missing. With `tfa` on and only Telegram in `channels`, a route for `Common` gives `true` and
  // closes it.
  useLeaveScreenWhen(isUnused === true, appNavigation.back);
  // Render nothing for an unused provider, so that its prompt doesn't appear before the screen has
  // closed.
  return isUnused ? null : (
    <TwoButtonPrompt
      picture={<Picture width={80} height={80} color={palette.orangeGradientEnd} />}
      title={strings["2FA.channel.title.auth"]}
      text={translation.templates["2FA.channel.desc"]({ channel: provider && strings[provider.title] })}
      action={{
        testID: "disable_channel",
        variant: ButtonVariant.DangerFill,
        title: strings["2FA.channel.buttonYes"],
        onPress: () => appNavigation.open("PromptOtpToDisableTwoFa", { providerKind }),
      }}
      otherAction={{
        testID: "2fa_settings_back",
        variant: ButtonVariant.PrimaryLight,
        color: ButtonColor.Secondary,
        title: strings["2FA.channel.buttonNo"],
        onPress: () => appNavigation.replace("ShowTwoFaSettings"),
      }}
      onClose={appNavigation.back}
    />
  );
});
