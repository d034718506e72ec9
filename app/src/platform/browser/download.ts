/** Saves a file to the user's downloads. Returns a URL for opening the file, which works until the page is closed. */
export function download(file: File): string {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  return link.href;
}
