import { generateTelegramAuthUrl, readTelegramSignInResult, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useContext, useRef, useState } from "react";
import { IsCoveredContext } from "ui";

interface Props {
  visible: boolean;
  /**
   * Called after the app has tried to link the accounts and has shown the result. Also called if the user signs out in
   * the meantime.
   */
  onLinked?: () => void;
  onRequestClose: () => void;
}

const CANCELLED = "cancelButtonClicked";

/**
 * The cancel button of Telegram's login page tries to close a browser window, but there is none in the app. Make the
 * button send a message to the app instead.
 */
const REPLACE_CANCEL_BUTTON = `
  (function () {
    var button = Array.from(document.querySelectorAll("button[onclick]")).find(function (candidate) {
      return candidate.textContent.toLowerCase().includes("cancel");
    });
    if (button) {
      button.removeAttribute("onclick");
      button.addEventListener("click", function () {
        window.ReactNativeWebView.postMessage(JSON.stringify("${CANCELLED}"));
      });
    }
  })();
  true;
`;

/** Telegram's login page. It links the user's Telegram account to their account in the app. */
export const TelegramWidget = observer(function TelegramWidget({ visible, ...handlers }: Props) {
  const isCovered = useContext(IsCoveredContext);
  return visible && !isCovered ? <LogIn {...handlers} /> : null;
});

const LogIn = observer(function LogIn({ onRequestClose, onLinked }: Omit<Props, "visible">) {
  const { WebPage, appStateHelper, configuration, linkToTelegram } = useRoot();
  const returnTo = configuration.values.telegramOauthOrigin;
  const [isLoggedIn, setIsLoggedIn] = useState(false);
  /** The page reports its URL when it starts loading, and again when it has finished. Only handle the first report. */
  const isHandled = useRef(false);
  const link = async (result: string) => {
    if (isHandled.current) {
      return;
    }
    isHandled.current = true;
    setIsLoggedIn(true);
    // Wait for the connection, which may have been lost while the user was confirming in Telegram's app. If the call
    // failed, they would have to log in again.
    if (await appStateHelper.waitUntilReady()) {
      await linkToTelegram.linkToTelegram(result);
    }
    onRequestClose();
    onLinked?.();
  };
  return isLoggedIn ? null : (
    <WebPage
      url={generateTelegramAuthUrl(configuration.values, returnTo, returnTo)}
      script={REPLACE_CANCEL_BUTTON}
      onAddressChange={(address) => {
        const result = readTelegramSignInResult(address, returnTo);
        if (result !== undefined) {
          void link(result);
        }
      }}
      onMessage={(text) => text.includes(CANCELLED) && onRequestClose()}
      onRequestClose={onRequestClose}
    />
  );
});
