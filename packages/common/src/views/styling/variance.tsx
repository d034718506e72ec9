import { observer } from "mobx-react-lite";
import { type ComponentPropsWithRef, createElement, type ElementType, type FunctionComponent } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import type { Theme } from "../theme";
import { useStyles } from "./useStyles";

type StyleOf<P> = P extends { style?: StyleProp<infer S> } ? S : never;
type FlagName<N extends string> = Exclude<N, "root">;
type FlagProps<N extends string> = { [F in FlagName<N>]?: boolean };
type AnyProps = Record<string, unknown>;

/**
 * Makes the lines of a text about equally long in browsers. Phones use `textBreakStrategy` for this. Don't use
 * `textWrap`, which would also wrap single-line text.
 */
const EVEN_LINES = { textWrapStyle: "balance" };

/**
 * The styles of one view in one theme. Props such as `wide` select which of these styles are merged, and each
 * combination is only merged once.
 */
class Looks {
  private readonly _flags: string[];
  private readonly _merged = new Map<string, TextStyle>();

  constructor(
    private readonly _styles: Record<string, TextStyle>,
    readonly defaults: AnyProps | undefined,
  ) {
    this._flags = Object.keys(_styles).filter((name) => name !== "root");
  }

  /** Removes the flags from `props` and returns the style that they select. */
  take(props: AnyProps): TextStyle {
    const chosen = this._flags.filter((flag) => props[flag]);
    for (const flag of this._flags) {
      // Keep `disabled` in the props. Otherwise, the control would look disabled but still work.
      if (flag !== "disabled") {
        delete props[flag];
      }
    }
    const key = chosen.join();
    let look = this._merged.get(key);
    if (!look) {
      const style = StyleSheet.flatten([this._styles.root, ...chosen.map((flag) => this._styles[flag])]);
      if (style.textAlign === "center") {
        Object.assign(style, EVEN_LINES);
      }
      // Browsers render a registered style as a CSS class, which is much faster than a plain object.
      look = StyleSheet.create({ look: style }).look;
      this._merged.set(key, look);
    }
    return look;
  }
}

/**
 * A view with optional styles, which are turned on by flags such as `wide`. Centred text is broken into lines of about
 * the same length, so that the last line is rarely a single word.
 *
 * ```
 * const Row = variance(View)((theme) => ({ root: { padding: 8 }, wide: { padding: 16 } }));
 * <Row wide />
 * ```
 */
export function variance<C extends ElementType>(View: C) {
  type Props = ComponentPropsWithRef<C>;
  type Style = StyleOf<Props>;

  return <N extends string>(
    createStyles: (theme: Theme) => Record<N, Style>,
    createDefaults?: (theme: Theme, styles: Record<N, Style>) => Partial<Props>,
  ): FunctionComponent<Omit<Props, FlagName<N>> & FlagProps<N>> => {
    const createLooks = (theme: Theme) => {
      const styles = createStyles(theme);
      return new Looks(styles as Record<string, TextStyle>, createDefaults?.(theme, styles));
    };

    return observer(function Styled(given: AnyProps) {
      const looks = useStyles(createLooks);
      const props = { ...given };
      const look = looks.take(props);
      if (look.textAlign === "center") {
        props.textBreakStrategy ??= "balanced";
      }
      for (const name in looks.defaults) {
        props[name] ??= looks.defaults[name];
      }
      props.style = props.style ? [look, props.style] : look;
      return createElement(View, props);
    }) as FunctionComponent<Omit<Props, FlagName<N>> & FlagProps<N>>;
  };
}
