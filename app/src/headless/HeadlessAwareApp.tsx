import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { App } from "../App";
import { UiHeadlessServiceFactory } from "./UiHeadlessServiceFactory";

/** The component that is registered with the system. It is empty if the process runs without a user interface. */
export const HeadlessAwareApp = observer(function HeadlessAwareApp() {
  const [headless] = useState(() => new UiHeadlessServiceFactory().create());
  useEffect(() => headless.subscribe(), [headless]);
  return headless.initialized && !headless.isHeadless ? <App /> : null;
});
