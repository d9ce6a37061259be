import type {SocialProvider} from '../../platform/social-sign-in/types.ts'

/** Stands in for the page of a provider, where people choose who they are. It answers the window that opened it. */
export function signInPage(provider: SocialProvider): string {
  const proofOf = (email: string) => ({token: `${provider}:${email}`, ...(provider === 'apple' && {code: 'sandbox'})})
  const choices = {
    'Dana, who has an account': proofOf('demo@zorvani.example'),
    'Somebody new': proofOf(`${provider}-user@zorvani.example`),
    'Somebody without an address': proofOf(`${provider}-user`),
    Cancel: null,
    'Answer without a token': {},
  }
  const buttons = Object.entries(choices).map(
    ([label, proof]) => `<button onclick='opener.postMessage(${JSON.stringify(proof)}, location.origin)'>${label}</button>`,
  )
  const style = 'body{padding:24px;font:16px/1.5 system-ui}button{display:block;width:100%;margin:12px 0;padding:12px;font:inherit}'
  const title = `In place of ${provider[0].toUpperCase()}${provider.slice(1)}`
  return `<!doctype html><meta name=viewport content="width=device-width"><title>${title}</title><style>${style}</style><h1>${title}</h1>${buttons.join('')}`
}
