/** How many listings a user can hide from what they find. */
export const MAX_HIDDEN_LISTINGS = 50
