/**
 * Downloads, shares and opens statements. The methods reject if they fail, and also if the server answers with an error
 * instead of a file.
 */
export interface StatementFiles {
  /** Saves the statement on the device. Returns the value to pass to `open`. */
  download(address: string, fileName: string): Promise<string>;
  /** Calls `isStillWanted` after the download, and only shares the file if the result is true. */
  share(address: string, fileName: string, isStillWanted: () => Promise<boolean>): Promise<void>;
  open(file: string): Promise<void>;
}
