/** Article pages leave out their own header when they know that an app shows them. */
export function articleAddress(url: string, platform: string): string {
  const [page, ...place] = url.split('#')
  const query = `${page.includes('?') ? '&' : '?'}platform=${platform === 'android' ? 'android' : 'ios'}`
  return [page + query, ...place].join('#')
}
