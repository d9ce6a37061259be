/** The fields that say something: "no" and 0 are answers. */
export const withoutEmpty = (fields: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null && value !== ''))
