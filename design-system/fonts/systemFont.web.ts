/** Browsers have no font that fields are known by: what is typed stands in ours, as all else does. */
export const systemFont: string | undefined = 'Inter-Regular'
