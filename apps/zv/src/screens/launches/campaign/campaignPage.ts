const LINE_HEIGHT = 24

/** Runs in the page: tells the height of the whole text, cut or not, as soon as it has one, and each link that is pressed. */
const script = `
const say = word => window.ReactNativeWebView.postMessage(JSON.stringify(word))
new ResizeObserver(([{target}]) => say({height: target.scrollHeight})).observe(document.querySelector('.web-view-container'))
addEventListener('click', event => {
  const link = event.target.closest('a[href]')
  if (!link) return
  event.preventDefault()
  say({link: link.href})
})`

/** A campaign's text as a page of its own. The text comes from outside: of all scripts only ours runs, and only pictures load. */
export function campaignPage(text: string, {lines, color, nonce}: {lines?: number; color: string; nonce: string}) {
  const policy = `default-src 'none'; img-src https:; style-src 'unsafe-inline'; script-src 'nonce-${nonce}'`
  return `<!doctype html><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="${policy}">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1">
<style>body {margin: 0; padding: 0; color: ${color}; font: 16px/${LINE_HEIGHT}px system-ui, -apple-system, "Segoe UI", Roboto, "Helvetica Neue", "Noto Sans", "Liberation Sans", Arial, sans-serif}
p {margin: 0 0 12px}
p:last-child {margin: 0}
img {max-width: 100%}
${lines ? `.web-view-container {display: -webkit-box; -webkit-box-orient: vertical; -webkit-line-clamp: ${lines}; overflow: hidden}` : ''}</style>
<div class="web-view-container">${text}</div><script nonce="${nonce}">${script}</script>`
}

export const linesOf = (height: number) => height / LINE_HEIGHT

/** How high the page is to be for a text of that height, which may be cut. */
export const heightOf = (height: number, lines = Infinity) => Math.min(height, lines * LINE_HEIGHT)

/** What the page said, if it makes sense. Links lead to the web, to letters and to phones, nowhere else. */
export function heard(text: string): {height?: number; link?: string} {
  try {
    const {height, link} = JSON.parse(text) ?? {}
    return {
      height: Number.isFinite(height) && height > 0 ? height : undefined,
      link: typeof link === 'string' && /^(https?:\/\/|mailto:|tel:)./i.test(link) ? link : undefined,
    }
  } catch {
    return {}
  }
}
