/*
 * Renders icons and images into a page and checks the resulting `svg` element: its size, its
 * colours, the loading of its drawing and the IDs of its gradients. The lookup of flags by code is
 * checked without rendering.
 */
import { render as renderView } from "common/testing";
import { lightPalette, sized, type Theme, ThemeProvider } from "common/views";
import { act, type ReactNode } from "react";
import { Path, Svg, type SvgProps } from "react-native-svg";
import { describe, expect, it, vi } from "vitest";
import * as icons from "../icons";
import { createLazyIcon } from "../icons/createLazyIcon";
import * as images from ".";
import { flags } from "./flags";

/**
 * The cast is needed because just the palette is filled in. An icon that reads another part of the
 * theme would find it undefined here.
 */
const theme = { palette: lightPalette } as Theme;

/**
 * Returns the whole page, for tests that look at it again after a drawing has loaded.
 */
const renderPage = (element: ReactNode) =>
  renderView(<ThemeProvider theme={theme}>{element}</ThemeProvider>).page;
const render = (element: ReactNode) => getDrawing(renderPage(element));

function getDrawing(page: Element): SVGSVGElement {
  const drawing = page.querySelector("svg");
  // Fails with a clear message, and lets the callers use the result without a null check.
  if (!drawing) {
    throw new Error("No drawing was rendered");
  }
  return drawing;
}

const sizeOf = (drawing: Element) => [drawing.getAttribute("width"), drawing.getAttribute("height")];

describe("an icon", () => {
  const { BurgerSvg, BellSvg, QrSvg, HelpSvg } = icons;
  const LargeQr = sized(QrSvg, 25);

  it.each([
    ["its natural size", <BurgerSvg key="" />, ["22", "22"]],
    ["the size from its style", <BellSvg key="" style={{ width: "100%", height: 40 }} />, ["100%", "40"]],
    ["the width from its style", <images.AppleIcon key="" style={{ width: 30 }} />, ["30", "22"]],
    [
      "the width from its props, even if its style has another one",
      <HelpSvg key="" width={16} style={{ width: 30 }} />,
      ["16", "22"],
    ],
    ["a fixed size", <LargeQr key="" />, ["25", "25"]],
    ["the size of its parent if the icon is a coin", <images.BitcoinCircleSvg key="" />, ["100%", "100%"]],
  ])("has %s", (_, element, size) => {
    const drawing = render(element);
    expect(sizeOf(drawing)).toEqual(size);
    // The size has to end up in the attributes and must not stay behind in the style as well.
    expect(drawing.style.width).toBe("");
  });

  it("has a view box only if its drawing has one", () => {
    // This drawing has no view box, so the check would fail if `icon` added one by itself.
    expect(render(<LargeQr />).hasAttribute("viewBox")).toBe(false);
    expect(render(<BellSvg width={25} />).getAttribute("viewBox")).toBe("0 0 24 24");
  });

  it("uses the caller's colours, or the text colour by default", () => {
    expect(render(<BurgerSvg />).getAttribute("color")).toBe(lightPalette.textMain);
    expect(render(<BurgerSvg color="#ffffff" testID="menu" />).outerHTML).toMatch(
      /color="#ffffff".*testid="menu"/,
    );
    expect(render(<QrSvg fill="red" />).getAttribute("fill")).toBe("red");

    const plain = render(<icons.TelegramSvg width={24} height={24} color="white" />);
    // Without a second colour, the circle gets no fill of its own.
    expect(plain.querySelector("circle")?.hasAttribute("fill")).toBe(false);
    const disc = render(<icons.TelegramSvg color="white" secondColor="blue" />);
    expect(disc.querySelector("circle")?.getAttribute("fill")).toBe("blue");
  });
});

it("reserves the space of a drawing while the drawing is loading", async () => {
  const load = vi.fn(async () => (props: SvgProps) => (
    <Svg {...props}>
      <Path />
    </Svg>
  ));
  const Late = createLazyIcon(load, 30, 22);
  const page = renderPage(<Late />);
  // Finds the `svg` anew each time, since loading may replace the element.
  const look = () => [...sizeOf(getDrawing(page)), getDrawing(page).childElementCount];
  expect(look()).toEqual(["30", "22", 0]);
  // Gives the pending load time to finish and React time to apply the update.
  await act(async () => {});
  expect(look()).toEqual(["30", "22", 1]);
  // A second copy shows its drawing at once, and the next line proves that it reused the first
  // load.
  expect(render(<Late />).childElementCount).toBe(1);
  expect(load).toHaveBeenCalledTimes(1);
});

it.each([
  ["an illustration", images.HeartSvg, ["120", "120"]],
  ["a card", icons.CardsNocryptoSvg, ["66", "66"]],
  ["a coin", images.ShibainuCircleSvg, ["100%", "100%"]],
  ["a flag", images.JPFlagSvg, ["30", "22"]],
])("loads the drawing of %s", async (_, Late, size) => {
  // This render just starts the import. Once the import has settled, the second render can be
  // checked without another wait.
  render(<Late />);
  await act(() => vi.dynamicImportSettled());
  const drawing = render(<Late />);
  expect(sizeOf(drawing)).toEqual(size);
  expect(drawing.childElementCount).toBeGreaterThan(0);
});

it("gives the gradients of each logo their own IDs", () => {
  const [first, second] = [1, 2].map(() => render(<images.TovrinWalletLogoSvg />));
  const gradient = first?.querySelector("linearGradient")?.id;
  expect(first?.innerHTML).toContain(`url(#${gradient})`);
  // The closing bracket prevents a false match with a longer ID: `#a1` would also be found in
  // `#a12`, but `#a1)` would not.
  expect(second?.innerHTML).not.toContain(`#${gradient})`);
});

it("finds the flags of countries and languages by their codes", () => {
  // The number includes the keys EN and PT_BR, so it changes whenever a country is added or
  // removed.
  expect(Object.keys(flags)).toHaveLength(252);
  expect(flags).toMatchObject({
    GB: images.GBFlagSvg,
    EN: images.EnFlagSvg,
    DE: images.DeFlagSvg,
    PT_BR: images.PtBRFlagSvg,
  });
  expect(images.FRFlagSvg).toBe(images.FrFlagSvg);
  expect(flags.AQ).toBeUndefined();
});
