/*
 * Fills `LinkAccountPrompt` with the texts for e-mail, a round mail badge and one button per
 * provider. A press hands the provider to `linkToEmailService`, together with `appNavigation.home`
 * as a callback, whereas closing the prompt just goes back one screen.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import { SimpleButton } from "ui";
import { MailSVG } from "ui/icons";
import { AppleIcon, GoogleIcon } from "ui/images";
import { useAppNavigation } from "../../../appNavigation";
import { BADGE, LinkAccountPrompt } from "../LinkAccountPrompt";

/**
 * `as const` keeps "google" and "apple" as literal types. The title's key is put together from
 * them, such as `welcomeScreen.logInVia.google`, and with a plain string it would no longer be
 * checked as a known key.
 */
const PROVIDERS = [
  { provider: "google", Icon: GoogleIcon },
  { provider: "apple", Icon: AppleIcon },
] as const;

/**
 * Offers to link Google or Apple as another way to sign in to this wallet. The buttons do nothing, because
 * `linkToEmailService` is only a stub.
 */
export const PromptLinkToEmailBinding = observer(function PromptLinkToEmailBinding() {
  const { linkToEmailService } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <LinkAccountPrompt
      title="linkToEmail.title"
      Badge={
        <MailBadge>
          <MailSVG width={20} height={20} color="#fff" />
        </MailBadge>
      }
      text="linkToEmail.toEmailDescription1"
      consequence="linkToEmail.toEmailDescription2"
      onClose={appNavigation.back}
    >
      <Buttons>
        {PROVIDERS.map(({ provider, Icon }) => (
          <SimpleButton
            key={provider}
            testID={`login-${provider}-btn`}
            title={strings[`welcomeScreen.logInVia.${provider}`]}
            Icon={Icon}
            onPress={() => linkToEmailService.linkWithEmail(provider, appNavigation.home)}
          />
        ))}
      </Buttons>
    </LinkAccountPrompt>
  );
});

/**
 * Half of `BADGE` as the radius makes it a circle: 19 for a size of 38.
 */
const MailBadge = variance(View)(({ palette }) => ({
  root: {
    alignItems: "center",
    justifyContent: "center",
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: palette.primary,
  },
}));

/**
 * There is no rule for narrow windows, so the buttons stretch over the full width there. From the
 * large breakpoint on, they form a centred column of 345.
 */
const Buttons = variance(View)(({ mediaQuery }) => ({
  root: { gap: 15, ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: 345 } }) },
}));
