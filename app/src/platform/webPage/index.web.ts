import type { WebPageProps } from "core";
import { useEffect, useRef } from "react";

const CHECK_INTERVAL = 200;

/** A window of its own. Where it is, browsers tell only while it shows a page of this site. */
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
        // It shows somebody else's.
      }
    }, CHECK_INTERVAL);
    return () => {
      clearInterval(timer);
      page?.close();
    };
  }, [url]);
  return null;
}
