/** Campaigns that come as letters. */
export const LETTER_SOURCES: readonly string[] = ['braze', 'lcm_braze']
