/*
 * Checks the path that the chart draws for given values. At a height of 24, the default top margin
 * of 2 leaves 22 for the line, so y runs from 0 for the highest value to 22 for the lowest.
 */
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { renderWithRoot } from "../../testing";
import { LineChart } from ".";

it.each([
  [[1, 3, 2], "M0 22 S25 0.125, 50 0 S75 10.75, 100 11"],
  [[5, 5], "M0 11 S50 11, 100 11"],
  [[0, 0], "M0 22 S50 22, 100 22"],
  [[5], undefined],
  [undefined, undefined],
])("draws the values %j as the SVG path %j", async (values, line) => {
  const { root } = await createTestRoot();
  // Missing data stays `undefined` here, so the chart's own handling of it is tested too.
  const data = values?.map((value) => ({ value }));
  const { page } = renderWithRoot(root, <LineChart data={data} width={100} height={24} />);
  // Without a drawn path the optional chain gives `undefined`, which is what the last two rows
  // expect.
  expect(page.querySelector("path")?.getAttribute("d")).toBe(line);
});

it("draws the highest value 2 pixels below the top edge, and the lowest value on the bottom edge", async () => {
  const { root } = await createTestRoot();
  const { page } = renderWithRoot(
    root,
    <LineChart data={[{ value: 0 }, { value: 1 }]} width={100} height={24} />,
  );
  const path = page.querySelector("path");
  expect(path?.parentElement?.getAttribute("transform")).toBe("translate(0 2)");
  expect(path?.getAttribute("d")).toMatch(/^M0 22 .* 100 0$/);
});
