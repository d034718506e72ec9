import { useLayoutEffect, useState } from "react";
import type { DataFormState } from "./DataFormState";

/** One form for each mounted view, over the record as it is now. */
export function useDataForm<Value extends object, Form extends Pick<DataFormState<Value>, "setInitialValue">>(
  createForm: () => Form,
  saved: Value | undefined,
): Form {
  const [form] = useState(createForm);
  useLayoutEffect(() => form.setInitialValue(saved), [form, saved]);
  return form;
}
