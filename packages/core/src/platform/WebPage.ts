import type { ComponentType } from "react";

export interface WebPageProps {
  url: string;
  /** JavaScript to run in the page after it has loaded. Not all platforms support this. */
  script?: string;
  /**
   * Called with the URLs that the page navigates to. If the app runs in a browser, this only works for URLs of the
   * app's own site.
   */
  onAddressChange(address: string): void;
  /** Called with each message that the script posts. */
  onMessage?(text: string): void;
  onRequestClose(): void;
}

/** Shows a web page of another site on top of the app for as long as the component is mounted. */
export type WebPage = ComponentType<WebPageProps>;
