import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { App } from "../App";
import { UiHeadlessServiceFactory } from "./UiHeadlessServiceFactory";

/**
 * This component is registered with the system. It renders the app, unless the process runs without a user interface.
 */
export const HeadlessAwareApp = observer(function HeadlessAwareApp() {
  const [headless] = useState(() => new UiHeadlessServiceFactory().create());
  useEffect(() => headless.subscribe(), [headless]);
  return headless.initialized && !headless.isHeadless ? <App /> : null;
});
