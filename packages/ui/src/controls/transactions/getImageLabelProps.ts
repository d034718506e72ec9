/** Properties of the view around a picture that tells what no word beside it does. */
export function getImageLabelProps(name: string | undefined) {
  return name === undefined
    ? undefined
    : // Phones leave out a view that draws nothing by itself, and its name with it.
      ({ accessibilityRole: "image", accessibilityLabel: name, collapsable: false } as const);
}
