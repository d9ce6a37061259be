/** Singapore's mobile numbers, which nobody there types with a country code. */
const SINGAPORE = /^[89]\d{7}$/

/** Numbers copied from elsewhere have dashes of all kinds, and marks that nobody sees. */
export const plain = (typed: string) =>
  typed
    .replaceAll(/\p{Cf}/gu, '')
    .replaceAll(/[\p{Pd}−]/gu, '-')
    .trim()
const digitsOf = (typed: string) => plain(typed).replaceAll(/[\s()./-]/g, '')

/** A mobile number of Malaysia or Singapore as people type it, in the parts that an account keeps; nothing for any other text. */
export function phoneOf(typed: string): {phoneCode: string; number: string} | undefined {
  const digits = digitsOf(typed)
  if (SINGAPORE.test(digits)) return {phoneCode: '+65', number: digits}
  const [, code = '60', number] = /^(?:(?:\+|00)?(6[05]))?0?([1-9]\d{7,10})$/.exec(digits) ?? []
  // Malaysia's other numbers can't receive a code.
  return number && (code === '65' || number.startsWith('1')) ? {phoneCode: `+${code}`, number} : undefined
}

/** Such a number as it was typed, without the country's code, which some write “+6 012…”. With fewer than eight digits behind it, it is none. */
export const withoutCode = (typed: string) => plain(typed).replace(/^\D*(?:00\D*)?6[05]?[\s)./-]*(?=(?:\D*\d){8})/, '')

/** Any number that somebody can be called at. */
export const isPhone = (typed: string) => /^\+?\d{7,15}$/.test(digitsOf(typed))
