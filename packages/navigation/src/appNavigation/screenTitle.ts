import type { TextKey, TextTable } from "core";
import { DEFAULT_ROUTE_NAME } from "ui";

/** The key of a text, or a function that creates the text from the screen's parameters. */
export type ScreenTitle = TextKey | ((strings: TextTable, params: never) => string);

export function formatScreenTitle(text: ScreenTitle | undefined, strings: TextTable, params?: object | null) {
  return typeof text === "function" ? text(strings, { ...params } as never) : text && strings[text];
}

/** Adds the app's name to a title that doesn't contain it. */
export function withAppName(text: TextKey): ScreenTitle {
  return (strings) => `${strings[text]} | ${DEFAULT_ROUTE_NAME}`;
}

/**
 * Returns the title for the browser's tab. Without this function, a screen that has no title would show its internal
 * route name there.
 */
export function formatBrowserTabTitle(options: { title?: string } | undefined): string {
  return options?.title ?? DEFAULT_ROUTE_NAME;
}
