/** Saves a file to the user's downloads. Returns an address with which this page can still open it. */
export function download(file: File): string {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  return link.href;
}
