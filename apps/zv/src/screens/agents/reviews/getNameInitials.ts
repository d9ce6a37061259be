/** "Ann Mary Lee" is "AM". */
export const getNameInitials = (name: string) =>
  name
    .trim()
    .split(/\s+/)
    .slice(0, 2)
    .map(([first]) => first)
    .join('')
