/*
 * Shows the Telegram advert in `InstallAdvert` and treats one action specially. A button whose
 * action is `link_email` leads to a screen inside the app and gets the lighter variant. Other
 * buttons close the advert and open their link.
 */
import { ROOT, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { ButtonVariant } from "ui";
import { type SpotBindingProps, useAdvertProps } from "../useAdvertProps";
import { AdvertButtons } from "./AdvertButtons";
import { InstallAdvert } from "./InstallAdvert";

const LINK_EMAIL = "link_email";

export const InstallTelegramSpotBinding = observer(function InstallTelegramSpotBinding({
  context,
  hideAd,
}: SpotBindingProps) {
  const { layoutHelperState, navigationContainer } = useRoot();
  const [onClose, onActionPress, actions] = useAdvertProps(context, hideAd);
  const { title, body } = context.text;
  // Goes to the profile without waiting for the advert to be recorded as closed. The reset
  // replaces the navigation history. In the large layout the profile screen must be nested inside
  // the `ROOT` route, while on phones it is a top-level route itself.
  const handleLinkingEmail = () => {
    void onClose();
    const routes = [{ name: "ShowProfile", params: { target: "email" } }];
    navigationContainer.ref?.resetRoot({
      index: 0,
      routes: layoutHelperState.isLarge ? [{ name: ROOT, state: { index: 0, routes } }] : routes,
    });
  };
  return (
    <InstallAdvert title={title} body={body} icon={context.images.icon} onClose={onClose}>
      <AdvertButtons
        actions={actions}
        getVariant={({ action }) =>
          action === LINK_EMAIL ? ButtonVariant.PrimaryLight : ButtonVariant.Primary
        }
        onPress={({ action, link }) =>
          action === LINK_EMAIL ? handleLinkingEmail() : void onActionPress(link)
        }
      />
    </InstallAdvert>
  );
});
