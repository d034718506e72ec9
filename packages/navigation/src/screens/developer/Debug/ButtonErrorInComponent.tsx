import { useBoolean } from "common/views";
import { Button, ButtonVariant } from "ui";

/** Throws an error while rendering, so that developers can check that the app survives it. */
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
