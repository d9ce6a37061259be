import {textsFrom} from './texts'

const t = textsFrom({empty_field_error: 'Please fill this in', email_invalid: 'This doesn’t look like an email address'})

/** What follows the last dots begins and ends with a letter. Each joint has one place only: a long text is read once. */
const email = /^\w+(?:(?:\+[.-]?|[.-])\w+)*@\w+(?:[.-]\w+)*\.[a-z][a-z\d-]*[a-z]$/i

export const isEmail = (text: string) => email.test(text)

/** At least eight characters with a small letter, a capital and a digit. */
export const isPassword = (text: string) => text.length >= 8 && [/[a-z]/, /[A-Z]/, /\d/].every(kind => kind.test(text))

/** What forms say below a field that nobody has filled in. */
export const emptyError = (text: string) => (text.trim() ? undefined : t('empty_field_error'))

export const emailError = (text: string) => emptyError(text) ?? (isEmail(text.trim()) ? undefined : t('email_invalid'))
