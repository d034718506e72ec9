/** On a phone, a finger that dragged something presses nothing when it lets go. */
export function swallowClick(): void {
  "worklet";
}
