const PLAY_STORE_QUERY = "id=com.google.android.apps.authenticator2";

/** Returns the store pages of an authenticator app and of a browser extension that does the same. */
export function getAuthenticatorStoreLinks(languageCode: string) {
  const appStorePage = `apps.apple.com/app/id388497605?l=${languageCode}`;
  return {
    googleWebLink: `https://play.google.com/store/apps/details?${PLAY_STORE_QUERY}`,
    googleMobLink: `market://details?${PLAY_STORE_QUERY}`,
    iosWebLink: `https://${appStorePage}`,
    iosMobLink: `itms-apps://${appStorePage}`,
    extensionLink: `https://chromewebstore.google.com/detail/authenticator/bhghoamapcdpbohphigoooaddinpkbai?hl=${languageCode}`,
  };
}
