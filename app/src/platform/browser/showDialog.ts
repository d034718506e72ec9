function createElement(tag: string, text: string): HTMLElement {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}

/**
 * Simulates the dialogs of a phone. Returns the index of the pressed button, or `undefined` if the dialog was closed.
 */
export function showDialog(title: string, text: string, buttons: string[]): Promise<number | undefined> {
  const dialog = document.createElement("dialog");
  dialog.ariaLabel = title;
  dialog.style.cssText =
    "font: 16px/1.5 system-ui; max-width: 320px; border: 0; border-radius: 16px; overflow-wrap: anywhere";
  dialog.append(
    createElement("b", title),
    createElement("p", text),
    ...buttons.map((label, index) => {
      const button = createElement("button", label);
      button.style.cssText = "font: inherit; padding: 8px 16px; margin: 0 8px 8px 0";
      button.onclick = () => dialog.close(String(index));
      return button;
    }),
  );
  // Stop the event, so that Escape only closes the dialog and doesn't also go back in the app.
  dialog.onkeydown = (event) => event.stopPropagation();
  document.body.append(dialog);
  dialog.showModal();
  return new Promise((resolve) => {
    dialog.onclose = () => {
      dialog.remove();
      resolve(dialog.returnValue === "" ? undefined : Number(dialog.returnValue));
    };
  });
}
