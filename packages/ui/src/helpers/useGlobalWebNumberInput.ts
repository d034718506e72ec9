/** A no-op on phones. In browsers, it connects the PIN pad to the keyboard. */
export function useGlobalWebNumberInput(_onDigit: (digit: number) => void, _onDelete: () => void): void {}
