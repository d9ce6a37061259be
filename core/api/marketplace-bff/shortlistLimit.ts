/** The service tells of no more entries at once, and has no further pages. */
export const MOST_LISTED = 200
