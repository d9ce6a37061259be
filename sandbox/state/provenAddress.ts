/** Whose address a provider's token proves. The sandbox's own say it in plain words, real ones of Google and Apple in their claims. */
export function provenAddress(provider: string, token: string): string | undefined {
  const [from, email] = token.split(':')
  if (email) return from === provider.toLowerCase() ? email : undefined
  try {
    return JSON.parse(Buffer.from(token.split('.')[1], 'base64url').toString()).email
  } catch {
    return undefined
  }
}
