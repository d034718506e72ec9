import { useBoolean } from "common/views";
import { Button, ButtonVariant } from "ui";

/** A button that makes a view throw an error while rendering, so that developers can check how the app handles it. */
export function ButtonErrorInComponent() {
  const [isBroken, breakView] = useBoolean();
  return (
    <>
      <Button variant={ButtonVariant.Danger} title="Raise error in a view" onPress={breakView} />
      {isBroken && <ComponentWithError />}
    </>
  );
}

function ComponentWithError(): never {
  throw new Error("This view throws an error to test how the app handles it");
}
