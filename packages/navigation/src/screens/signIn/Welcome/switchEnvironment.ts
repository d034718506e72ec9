/*
 * Moves the configuration on to its next environment and then tells the developer which one is
 * current.
 */
import type { Root } from "core";

/** Lets developers switch to another server. */
export async function switchEnvironment({
  configuration,
  flashMessage,
}: Pick<Root, "configuration" | "flashMessage">): Promise<void> {
  await configuration.nextEnvironment();
  // Read after the await, so that the message names the new environment.
  const { isDefault, id } = configuration.current;
  flashMessage.showMessage({ title: `switch to next env:   ${isDefault ? "default" : `custom ${id}`}` });
}
