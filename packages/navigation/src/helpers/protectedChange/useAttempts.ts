import { useRoot } from "core";
import { useEffect, useState } from "react";
import { AttemptsState } from "./AttemptsState";

export function useAttempts(): AttemptsState {
  const root = useRoot();
  const [attempts] = useState(() => new AttemptsState(root));
  useEffect(() => attempts.subscribe(), [attempts]);
  return attempts;
}
