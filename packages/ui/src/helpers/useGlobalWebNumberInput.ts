/** PIN pads offer their handlers to a keyboard here. A phone has none: its own keypad is the only input. */
export function useGlobalWebNumberInput(_onDigit: (digit: number) => void, _onDelete: () => void): void {}
