/** What follows the last dots begins and ends with a letter. Each joint has one place only: a long text is read once. */
const email = /^\w+(?:(?:\+[.-]?|[.-])\w+)*@\w+(?:[.-]\w+)*\.[a-z][a-z\d-]*[a-z]$/i

export const isEmail = (text: string) => email.test(text)

/** At least eight characters with a small letter, a capital and a digit. */
export const isPassword = (text: string) => text.length >= 8 && [/[a-z]/, /[A-Z]/, /\d/].every(kind => kind.test(text))
