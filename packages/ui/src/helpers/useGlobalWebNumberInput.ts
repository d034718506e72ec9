/**
 * A no-op on phones, where the PIN pad on the screen is the only input. In a browser, it connects the pad to the
 * keyboard.
 */
export function useGlobalWebNumberInput(_onDigit: (digit: number) => void, _onDelete: () => void): void {}
