import type { WebPageProps } from "core";
import { useEffect, useRef } from "react";

const CHECK_INTERVAL = 200;

/**
 * Opens the page in a new window. Browsers hide the window's URL while it shows another site, so `onAddressChange` is
 * only called for pages of this site.
 */
export function MobileWebPage({ url, ...handlers }: WebPageProps) {
  const latest = useRef(handlers);
  latest.current = handlers;
  useEffect(() => {
    const page = window.open(url, "web-page", "popup,width=480,height=720");
    const timer = setInterval(() => {
      if (!page || page.closed) {
        latest.current.onRequestClose();
        return;
      }
      try {
        latest.current.onAddressChange(page.location.href);
      } catch {
        // The browser doesn't reveal the URL, because the window shows a page of another site.
      }
    }, CHECK_INTERVAL);
    return () => {
      clearInterval(timer);
      page?.close();
    };
  }, [url]);
  return null;
}
