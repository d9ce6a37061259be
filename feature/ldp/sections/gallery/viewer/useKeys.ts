/** Phones have no keys to listen to. */
export const useKeys = (_handlers: Readonly<Record<string, () => void>>) => {}
