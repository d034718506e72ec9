function stop(event: Event): void {
  event.stopPropagation();
  event.preventDefault();
}

/**
 * Suppresses the click that browsers report when the user releases something that they have dragged with the mouse.
 * Without this, the click would press whatever is under the pointer.
 */
export function suppressClickAfterDrag(): void {
  const options = { capture: true };
  window.addEventListener("click", stop, options);
  // The click either follows the release in the same turn of the event loop, or not at all.
  setTimeout(() => window.removeEventListener("click", stop, options));
}
