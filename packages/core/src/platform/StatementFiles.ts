/** Handles the files of statements. Everything rejects when it fails: so does an answer of the server that is no file. */
export interface StatementFiles {
  /** Puts the statement where the user keeps it. Gives what opens it. */
  download(address: string, fileName: string): Promise<string>;
  /** Asks `isStillWanted` once the file is there. */
  share(address: string, fileName: string, isStillWanted: () => Promise<boolean>): Promise<void>;
  open(file: string): Promise<void>;
}
