/** What an access token says of itself. It fails for one that can't be read. The service has signed the token; here it is only read. */
export function claimsOf(accessToken: string) {
  const payload = accessToken.split('.')[1].replaceAll('-', '+').replaceAll('_', '/')
  return JSON.parse(atob(payload)) as {
    /** Its user. */
    umstid?: string
    /** When it runs out, in seconds. */
    exp?: number
  }
}
