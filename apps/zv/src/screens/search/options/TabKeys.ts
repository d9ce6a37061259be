/** Tabs of the search options screen. */
export const TabKeys = {Recent: 'RECENT', Saved: 'SAVED', SearchBy: 'SEARCH_BY'} as const
export type TabKeys = (typeof TabKeys)[keyof typeof TabKeys]
