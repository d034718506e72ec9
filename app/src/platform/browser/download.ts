/** Puts a file among the user's downloads, and gives the address that still leads to it. */
export function download(file: File): string {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  return link.href;
}
