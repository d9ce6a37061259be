/** Who is there, or whether anybody is: the page that comes with such an answer may find out by itself and go on. */
export const isLeftToPage = (status?: number) => status !== undefined && [401, 403, 429, 503].includes(status)
