import { Spinner } from "ui";

/** Shown at the end of a document's row while one of its files is being uploaded. */
export function UploadSpinner() {
  return <Spinner size={18} />;
}
