// What jsdom lacks and the app or its libraries expect of a browser.
const util = require('node:util')
const streams = require('node:stream/web')
const give = values => {
  for (const [name, value] of Object.entries(values)) if (globalThis[name] === undefined) globalThis[name] = value
}
give({TextEncoder: util.TextEncoder, TextDecoder: util.TextDecoder, structuredClone: value => JSON.parse(JSON.stringify(value))})
give({ReadableStream: streams.ReadableStream, TransformStream: streams.TransformStream, WritableStream: streams.WritableStream})
// Events leave a while after they happened; a slow test is still there then.
give({fetch: () => Promise.reject(new TypeError('Tests reach no network'))})
globalThis.__DEV__ = true
if (globalThis.navigator?.locks) {
  // Node keeps a lock whose test file has ended, and the next one in that process would wait for it without end.
  const locks = navigator.locks.ofProcess ?? navigator.locks
  const file = Math.random()
  const request = (name, work) => locks.request(`${file}/${name}`, work)
  Object.defineProperty(navigator, 'locks', {configurable: true, value: {ofProcess: locks, request}})
}
if (typeof window !== 'undefined') {
  window.matchMedia ??= query => ({
    matches: false,
    media: query,
    addListener() {},
    removeListener() {},
    addEventListener() {},
    removeEventListener() {},
    dispatchEvent: () => false,
  })
  document.getAnimations ??= () => []
  Element.prototype.scrollIntoView ??= () => {}
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
}
