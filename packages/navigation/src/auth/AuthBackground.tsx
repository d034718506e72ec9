/** A picture behind the sign-in screens of a wide window. */
export function AuthBackground() {
  return null;
}
