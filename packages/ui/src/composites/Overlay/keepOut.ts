const stop = (event: { stopPropagation(): void }) => event.stopPropagation();

/**
 * For a view that something may cover. Then neither screen readers nor the Tab key lead there. That of an Android keyboard
 * does all the same, but what it presses there does nothing.
 */
export function keepOut(isCovered: boolean): object {
  return {
    "aria-hidden": isCovered,
    inert: isCovered,
    onClickCapture: isCovered ? stop : undefined,
    // Else a phone takes the screens out of the window and puts them back whenever this changes.
    collapsable: false,
  };
}
