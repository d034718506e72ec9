/** A phone's screen reader goes by the texts themselves. */
export function PageLanguage() {
  return null;
}
