function stop(event: Event): void {
  event.stopPropagation();
  event.preventDefault();
}

/** Where a mouse lets go of what it dragged, browsers report a click: it would press what lies there. */
export function swallowClick(): void {
  const options = { capture: true };
  window.addEventListener("click", stop, options);
  // The click comes in the same turn as the release, or not at all.
  setTimeout(() => window.removeEventListener("click", stop, options));
}
