import { Spinner } from "ui";

/** At the end of a document's row while a file is on its way there. */
export function UploadIcon() {
  return <Spinner size={18} />;
}
