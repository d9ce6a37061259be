/** Keeps those who load by a record from loading again when it comes anew with the same values. */
export const sameContent = (before: unknown, now: unknown) => JSON.stringify(before) === JSON.stringify(now)
