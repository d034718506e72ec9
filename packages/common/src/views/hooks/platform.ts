/**
 * Answers with a constant, without asking the platform or the browser.
 */
export function useShareAvailable(): boolean {
  return true;
}

export function isWebIOS(): boolean {
  return false;
}
