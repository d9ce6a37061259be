/** What a key does, by its name. */
export type Keys = Partial<Record<'ArrowLeft' | 'ArrowRight' | 'Escape', () => void>>
