/**
 * Gives a page in a browser's frame what phones give it: `ReactNativeWebView`, and links that the app follows. All talk runs through a channel
 * that ends with the page, so that nothing reaches whatever comes after it in the same frame.
 */
const channel = `(() => {
  const {port1: app, port2} = new MessageChannel()
  parent.postMessage('page', '*', [port2])
  window.ReactNativeWebView = {postMessage: text => app.postMessage({said: String(text)})}
  addEventListener('DOMContentLoaded', () => app.postMessage({isLoaded: true}))
  app.onmessage = ({data: {name, values}}) => window[name]?.(...values)
  addEventListener('click', event => {
    const link = event.target.closest('a[href]')
    if (!link || event.defaultPrevented) return
    event.preventDefault()
    const [page, place] = link.href.split('#')
    if (page === document.baseURI.split('#')[0]) document.getElementById(place)?.scrollIntoView()
    else app.postMessage({link: link.href})
  })
})()`

const beginning = /^\s*(<!doctype[^>]*>)?\s*(<html[^>]*>)?\s*(<head[^>]*>)?/i

/** A page of our site as a document for a frame, which has no address of its own. */
export function documentOf(html: string, address: string, script = '') {
  const base = `<base href="${address.replaceAll('"', '%22')}">`
  return `${html.replace(beginning, start => `${start}${base}<script>${channel};${script}</script>`)}<script>${script}</script>`
}
