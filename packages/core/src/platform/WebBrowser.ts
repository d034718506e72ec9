/** Shows a page of somebody else without leaving the app for good. */
export interface WebBrowser {
  /** Ends once the page is open, at the latest when the user is back. Rejects when it can't be opened. */
  open(url: string, options: { createWindow: boolean }): Promise<void>;
}
