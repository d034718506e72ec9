import type { TextKey, TextTable } from "core";
import { DEFAULT_ROUTE_NAME } from "ui";

/** The key of a text, or what makes the text from the screen's parameters. */
export type RouteText = TextKey | ((strings: TextTable, params: never) => string);

export function formatRouteText(text: RouteText | undefined, strings: TextTable, params?: object) {
  return typeof text === "function" ? text(strings, params as never) : text && strings[text];
}

/** A title that doesn't name the app by itself. */
export function withAppName(text: TextKey): RouteText {
  return (strings) => `${strings[text]} | ${DEFAULT_ROUTE_NAME}`;
}

/** What a browser writes on its tab. Where a prompt has no title, it would show the name that the code has for it. */
export function formatDocumentTitle(options: { title?: string } | undefined): string {
  return options?.title ?? DEFAULT_ROUTE_NAME;
}
