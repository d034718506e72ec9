import { useNavigation } from "@react-navigation/native";
import { type Either, success } from "common";
import { showError, useRoot } from "core";
import { useEffect, useRef } from "react";
import { useOneAtATime } from "../../../helpers";

/**
 * Saves what a step asked for, and goes on unless the user has left the step meanwhile. Data that is saved has to pass
 * the review again: what nobody changed stays as it is.
 */
export function useSaveData<Value>(
  form: { readonly isChanged: boolean },
  save: (value: Value) => Promise<Either<unknown>>,
  onSaved: () => void,
): [save: (value: Value) => Promise<void>, isSaving: boolean] {
  const root = useRoot();
  const navigation = useNavigation();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useOneAtATime(async (value: Value) => {
    const answer = form.isChanged ? await save(value) : success();
    if (!answer.success) {
      showError(root, answer.left);
    } else if (isShown.current && navigation.isFocused()) {
      onSaved();
    }
  });
}
