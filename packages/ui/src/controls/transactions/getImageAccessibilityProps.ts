/**
 * Returns the accessibility properties for the view around an image. They make screen readers read `name`, so only use
 * them if no text beside the image says the same.
 */
export function getImageAccessibilityProps(name: string | undefined) {
  return name === undefined
    ? undefined
    : // Without `collapsable: false`, phones remove a view that draws nothing itself, together with its label.
      ({ accessibilityRole: "image", accessibilityLabel: name, collapsable: false } as const);
}
