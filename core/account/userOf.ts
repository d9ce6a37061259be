/** Whom an access token names. It fails for one that can't be read. The service has signed the token; here it only says who it is for. */
export function userOf(accessToken: string): string {
  const payload = accessToken.split('.')[1].replaceAll('-', '+').replaceAll('_', '/')
  const {umstid} = JSON.parse(atob(payload)) as {umstid: string}
  return umstid
}
