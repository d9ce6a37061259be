// Which access token took the place of which, in either HTTP layer. A request refused with the old one may go again with the new one, but
// never in the name of whoever has signed in since.
const successors = new Map<string, string>()

export function rememberRenewal(from: string, to: string) {
  for (const [token, successor] of successors) if (successor === from) successors.set(token, to)
  successors.set(from, to)
}

/** True when the second token is what became of the first. */
export function isRenewed(from: string, to: string) {
  return successors.get(from) === to
}
