/*
 * Checks the styling helpers by rendering components and reading back computed styles, received
 * props or element ids. The `variance()` tests use a light and a dark theme that share one
 * observable window width. That width isn't reset between tests, so a resize carries over to the
 * tests that follow.
 */
import { observable, runInAction } from "mobx";
import { act } from "react";
import { Text, View } from "react-native";
import { Defs, LinearGradient, Rect, Svg } from "react-native-svg";
import { describe, expect, it, vi } from "vitest";
import { Pressable } from "../pressables";
import { render } from "../testing/render";
import { ThemeProvider } from "../theme";
import { createTheme } from "../theme/Theme";
import { colored, sized, variance, withUniqueGradientIds } from ".";

/**
 * Observable, so that the breakpoints computed by both themes react when a test replaces `window`.
 */
const windowDimensionsState = observable({ window: { width: 400 } });
const light = createTheme({ windowDimensionsState }, false);
const dark = createTheme({ windowDimensionsState }, true);

describe("a component created with variance()", () => {
  it("applies the root style first, then the styles of the flags, and then the caller's style", () => {
    const Row = variance(View)(() => ({
      root: { padding: 1, margin: 1, top: 1 },
      first: { padding: 2, margin: 2 },
      second: { padding: 3 },
    }));
    const { find } = render(
      <ThemeProvider theme={light}>
        <Row testID="plain" first={false} />
        <Row testID="flagged" second first style={{ top: 4 }} />
      </ThemeProvider>,
    );
    expect(getComputedStyle(find("plain"))).toMatchObject({ padding: "1px", margin: "1px", top: "1px" });
    // The order of the factory's keys decides, not the order of the props: `second` overrides
    // `first` although it's written before it here. Padding goes from 1 to 2 to 3, margin stops at
    // 2, and the caller's `top` of 4 replaces the root's 1.
    expect(getComputedStyle(find("flagged"))).toMatchObject({ padding: "3px", margin: "2px", top: "4px" });
  });

  it("creates the styles of a component only once for each theme and layout", () => {
    const createStyles = vi.fn((theme: typeof light) => ({
      root: { color: theme.palette.textMain, ...theme.mediaQuery({ 0: { top: 1 }, 960: { top: 2 } }) },
    }));
    const Title = variance(Text)(createStyles);
    const rows = Array.from({ length: 50 }, (_, index) => <Title key={index} testID={`${index}`} />);
    const { find, rerender } = render(<ThemeProvider theme={light}>{rows}</ThemeProvider>);
    const resize = (width: number) =>
      act(() => runInAction(() => Object.assign(windowDimensionsState, { window: { width } })));

    // The breakpoints 0 and 960 give the same answers at 959 as at 400, so the styles are kept. At
    // 960 the second answer turns true, and all 50 rows share the one new result.
    resize(959);
    expect(createStyles).toHaveBeenCalledTimes(1);
    resize(960);
    expect(createStyles).toHaveBeenCalledTimes(2);
    expect(getComputedStyle(find("49")).top).toBe("2px");
    // Styles are cached by theme object, so the dark theme needs a call of its own.
    rerender(<ThemeProvider theme={dark}>{rows}</ThemeProvider>);
    expect(createStyles).toHaveBeenCalledTimes(3);
    expect(getComputedStyle(find("49")).color).toBe("rgb(255, 255, 255)");
  });

  it("passes default props and the disabled state on to the styled control", () => {
    const onPress = vi.fn();
    const Control = variance(Pressable)(
      () => ({ root: {}, disabled: { opacity: 0.5 } }),
      () => ({ testID: "default", onPress }),
    );
    // An explicit `undefined` counts as missing, so the first control gets the default test ID,
    // while the second keeps its own.
    const { find } = render(
      <ThemeProvider theme={light}>
        <Control testID={undefined} />
        <Control testID="own" disabled />
      </ThemeProvider>,
    );
    // `disabled` selects a style but also has to reach the `Pressable`, or this click would call
    // `onPress`.
    find("own").click();
    expect(getComputedStyle(find("own")).opacity).toBe("0.5");
    expect(onPress).not.toHaveBeenCalled();
    find("default").click();
    expect(onPress).toHaveBeenCalledOnce();
  });
});

describe("sized() and colored()", () => {
  // Draws nothing and only records the props that reach the innermost component.
  const rendered = vi.fn(
    (_props: { width?: unknown; height?: unknown; color?: string; style?: object }) => null,
  );
  const Icon = colored(sized(rendered, 22), "#B3B3B3");

  it.each([
    [{}, { width: 22, height: 22, color: "#B3B3B3", style: { width: 22, height: 22 } }],
    [{ style: { width: 30 } }, { width: 30, height: 22, style: { width: 30, height: 22 } }],
    [
      { style: [{ width: 30 }], width: 40 },
      { width: 40, height: 22, style: { width: 30, height: 22 } },
    ],
    [{ style: { width: "100%" } }, { width: "100%", height: 22 }],
    [
      { color: "red", width: undefined },
      { width: 22, color: "red" },
    ],
  ])("fills in the missing size and colour of an icon: %j becomes %j", (given, expected) => {
    render(<Icon {...given} />);
    // Props that a case doesn't list are not compared, such as `style` in the last two.
    expect(rendered.mock.lastCall?.[0]).toMatchObject(expected);
  });
});

it("gives the gradients of each rendered icon unique ids", () => {
  // Both coins use the id "a". The test needs the browser version of the helper, because the one
  // for phones returns the drawing unchanged.
  const Coin = withUniqueGradientIds(() => (
    <Svg>
      <Defs>
        <LinearGradient id="a" />
      </Defs>
      <Rect fill="url(#a)" />
    </Svg>
  ));
  const { page } = render([<Coin key={1} />, <Coin key={2} />]);
  const ids = [...page.querySelectorAll("linearGradient")].map((gradient) => gradient.id);
  const fills = [...page.querySelectorAll("rect")].map((shape) => shape.getAttribute("fill"));
  expect(new Set(ids).size).toBe(2);
  // Each shape must still point to the gradient of its own drawing.
  expect(fills).toEqual(ids.map((id) => `url(#${id})`));
});
