/** The browser's own font, with the Thai letters of ours: not every system has them. */
export const systemFont: string | undefined = 'System, Inter-Regular'
