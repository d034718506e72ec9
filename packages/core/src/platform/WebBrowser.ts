/** Opens pages of other sites in a browser. The user can return to the app from there. */
export interface WebBrowser {
  /** Resolves when the page is open, or at the latest when the user comes back. Rejects if the page can't be opened. */
  open(url: string, options: { createWindow: boolean }): Promise<void>;
}
