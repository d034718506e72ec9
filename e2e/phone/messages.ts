import type { Changes } from "./screen/Views";

/** What the screen tells the phone behind it. Places are in points, seen from the corner of the window. */
export type Input =
  | {
      type: "start";
      stored: Record<string, string>;
      /** The link that opened the app. Empty when there was none. */
      link: string;
      origin: string;
      width: number;
      height: number;
      fontScale: number;
      theme: string;
      language: string;
    }
  | { type: "touch"; phase: "Start" | "Move" | "End" | "Cancel"; tag: number; x: number; y: number }
  | { type: "write"; tag: number; text: string; count: number }
  | { type: "focus" | "blur" | "submit"; tag: number }
  | { type: "scroll"; tag: number; x: number; y: number }
  | { type: "resize"; width: number; height: number }
  | { type: "link"; link: string }
  | { type: "answer"; question: number; button: number | null }
  | { type: "window"; isFocused: boolean; isVisible: boolean }
  | { type: "back" }
  | { type: "navigate"; navigator: number; method: "navigate" | "resetRoot"; args: unknown[] };

/** What the phone lets its screen show. */
export type Output =
  | { type: "draw"; changes: Changes }
  | { type: "command"; tag: number; name: string; args: unknown[] }
  | { type: "store"; name: string; value: string | null }
  | { type: "open"; url: string }
  | { type: "copy"; text: string }
  | { type: "ask"; question: number; title: string; text: string; buttons: string[] }
  /** It has done what was last asked of it. */
  | { type: "calm" }
  /** Where the user is, by each navigator of the app. */
  | { type: "where"; navigators: { state: unknown; options: unknown }[] }
  | { type: "keyboard"; height: number }
  | { type: "leave" }
  | { type: "error"; text: string };
