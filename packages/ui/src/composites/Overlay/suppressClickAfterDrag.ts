/** A no-op, because phones don't report a press when the user releases something that they have dragged. */
export function suppressClickAfterDrag(): void {
  "worklet";
}
