import type { ComponentType } from "react";

export interface WebPageProps {
  url: string;
  /** Runs in the page once it is loaded, where pages can be changed. */
  script?: string;
  /** Hears each place to which the user comes from there, as far as it can be told. */
  onAddressChange(address: string): void;
  /** Hears what the script posts. */
  onMessage?(text: string): void;
  onRequestClose(): void;
}

/** A page of another site, over the app for as long as it is drawn. */
export type WebPage = ComponentType<WebPageProps>;
