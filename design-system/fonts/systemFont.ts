/** The font of the phone itself, which has the letters of its languages. */
export const systemFont: string | undefined = undefined
