/** The name of a station where its codes would be in the way: it begins with them. */
export const withoutCode = ({code, description}: {code: string; description: string}) => description.slice(code.length + 1)
