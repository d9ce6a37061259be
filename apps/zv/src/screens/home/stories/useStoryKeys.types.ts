/** What a key does; undefined while the stories are covered. */
export type StoryKeys = Partial<Record<'ArrowLeft' | 'ArrowRight' | 'Escape', () => void>>
