/** A mobile number of Malaysia or Singapore as people type it, in the parts that an account keeps; nothing for any other text. */
export function phoneOf(typed: string): {phoneCode: string; number: string} | undefined {
  const digits = typed.replaceAll(/[\s().-]/g, '')
  const [, code = '+60', number] = /^(?:(\+6[05]))?0?([1-9]\d{7,10})$/.exec(digits) ?? []
  return number ? {phoneCode: code, number} : undefined
}
