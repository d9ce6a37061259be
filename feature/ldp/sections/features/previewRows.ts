/**
 * Amenities and facilities share this limit, so both previews stay equally long.
 */
export const PREVIEW_ROWS = 4
