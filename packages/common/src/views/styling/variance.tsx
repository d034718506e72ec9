import { observer } from "mobx-react-lite";
import { type ComponentPropsWithRef, createElement, type ElementType, type FunctionComponent } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import type { Theme } from "../theme";
import { useStyles } from "./useStyles";

type StyleOf<P> = P extends { style?: StyleProp<infer S> } ? S : never;
type FlagName<N extends string> = Exclude<N, "root">;
type FlagProps<N extends string> = { [F in FlagName<N>]?: boolean };
type AnyProps = Record<string, unknown>;

/** For browsers. Phones have `textBreakStrategy`. With `textWrap` texts of one line would break, too. */
const EVEN_LINES = { textWrapStyle: "balance" };

/** The looks of one styled view under one theme. Each combination of flags is merged once. */
class Looks {
  private readonly _flags: string[];
  private readonly _merged = new Map<string, TextStyle>();

  constructor(
    private readonly _styles: Record<string, TextStyle>,
    readonly defaults: AnyProps | undefined,
  ) {
    this._flags = Object.keys(_styles).filter((name) => name !== "root");
  }

  /** Takes the flags out of `props` and gives the style that they ask for. */
  take(props: AnyProps): TextStyle {
    const chosen = this._flags.filter((flag) => props[flag]);
    for (const flag of this._flags) {
      // A disabled control must not only look so.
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
      // The browser draws a registered style by its class, much faster than a plain record.
      look = StyleSheet.create({ look: style }).look;
      this._merged.set(key, look);
    }
    return look;
  }
}

/**
 * A view whose look is chosen by flags:
 * `const Row = variance(View)((theme) => ({ root: { padding: 8 }, wide: { padding: 16 } }))`, drawn as `<Row wide />`.
 * The lines of a centred text are about as long as each other: none holds but one word.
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
