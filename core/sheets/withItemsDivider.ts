/** Lines between the entries of every sheet that offers several things to do. */
export const WITH_ITEMS_DIVIDER: boolean = true
