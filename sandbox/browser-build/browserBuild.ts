/*
 * Loads a whole exported build into memory and serves it from there. readBuild makes one map from
 * URL path to bytes and starts the brotli version of its text files right away, so a later request
 * joins work already begun. compressBuild waits for that same work, while browserBuild answers
 * requests from the map. The start page is handled apart: it is put together per profile and
 * language when first asked for, then kept.
 */
import {readdir, readFile} from 'node:fs/promises'
import {join, relative, sep} from 'node:path'
import {Hono, type Context} from 'hono'
import {buildConfigOf} from '../../platform/build-config/buildConfigs.ts'
import {compress, type Encoding, encodingFor} from '../http/compression.ts'
import {keptByContent} from '../state/keptByContent.ts'

const types: Record<string, string> = {
  html: 'text/html; charset=utf-8',
  js: 'text/javascript; charset=utf-8',
  mjs: 'text/javascript; charset=utf-8',
  css: 'text/css; charset=utf-8',
  json: 'application/json',
  map: 'application/json',
  svg: 'image/svg+xml',
  png: 'image/png',
  jpg: 'image/jpeg',
  webp: 'image/webp',
  ico: 'image/x-icon',
  ttf: 'font/ttf',
  woff2: 'font/woff2',
  wasm: 'application/wasm',
  mp4: 'video/mp4',
}
const alreadyCompressed = /\.(png|jpg|webp|woff2|mp4)$/
/**
 * A name counts as hashed from twelve hex digits on: "app-0123456789ab.js" may be kept for a year,
 * while one with eleven digits has to be checked with the server before each reuse.
 */
const hashed = /[.-][0-9a-f]{12,}\./
const profileHost = /^(sg|my|th|kvt)\./

interface BuildFile {
  plain: Buffer
  small?: (encoding: Encoding) => Promise<Buffer>
}

/** Makes each encoding once, when it is first asked for. */
function once(make: (encoding: Encoding) => Promise<Buffer>): BuildFile['small'] {
  // Holds promises, not finished bytes, so two requests that arrive during the work share it. A
  // failed promise stays as well, and later callers get the same error.
  const made: Partial<Record<Encoding, Promise<Buffer>>> = {}
  return encoding => (made[encoding] ??= make(encoding))
}

/** Makes all files of a build small, so that several sandboxes needn't at once. */
export async function compressBuild(folder: string, cacheFolder: string) {
  const files = await readBuild(folder, cacheFolder)
  await Promise.all([...files.values()].flatMap(({small}) => (small ? [small('br')] : [])))
}

/** Serves the exported browser build the way a good web host would. */
export async function browserBuild(folder: string, cacheFolder: string): Promise<Hono> {
  const app = new Hono()
  const files = await readBuild(folder, cacheFolder)
  const index = files.get('/index.html')
  if (!index) throw new Error(`There is no index.html in ${folder}. "npm run preview" makes the browser build.`)
  const pages = new Map<string, BuildFile>()

  const page = (c: Context) => {
    // The host wins over the environment: "my.localhost" gives my even when BUILD_PROFILE is th,
    // and a host without such a prefix then takes th.
    const profile = profileHost.exec(c.req.header('host') ?? '')?.[1] ?? process.env.BUILD_PROFILE ?? 'sg'
    const language = process.env.BUILD_LOCALE ?? firstLanguage(c)
    const key = `${profile} ${language}`
    let file = pages.get(key)
    if (!file) {
      const plain = withBuildSettings(index.plain, {BUILD_PROFILE: profile, BUILD_LOCALE: language})
      file = {plain, small: once(encoding => compress(plain, encoding, 9))}
      pages.set(key, file)
    }
    return answer(c, file, {'content-type': types.html, 'cache-control': 'no-cache', vary: 'accept-encoding, accept-language'})
  }

  app.get('*', async (c, next) => {
    const path = decodeURIComponent(c.req.path)
    if (path === '/' || path === '/index.html') return page(c)
    const file = files.get(path)
    if (file) {
      return answer(c, file, {
        'content-type': types[path.slice(path.lastIndexOf('.') + 1)] ?? 'application/octet-stream',
        'cache-control': hashed.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      })
    }
    // An unknown path that is asked for as a page gets the start page, so paths without a file of
    // their own still open. A missing script goes on to next() instead of getting HTML.
    return c.req.header('accept')?.includes('text/html') ? page(c) : next()
  })
  return app
}

async function answer(c: Context, file: BuildFile, headers: Record<string, string>) {
  const encoding = file.small && encodingFor(c)
  const body = encoding ? await file.small!(encoding) : file.plain
  return c.body(new Uint8Array(body), 200, {vary: 'accept-encoding', ...headers, ...(encoding && {'content-encoding': encoding})})
}

/** The language that our texts are in, of those that the browser asks for. */
const firstLanguage = (c: Context) => /\b(th|en)\b/.exec(c.req.header('accept-language') ?? '')?.[1] ?? 'en'

/** The one exported build serves all four products in their languages; this tells the page which one it is. */
function withBuildSettings(html: Buffer, build: Record<'BUILD_PROFILE' | 'BUILD_LOCALE', string>): Buffer {
  const config = buildConfigOf({...process.env, ...build})
  // The escape keeps a closing script tag inside a setting from ending the script early.
  // JavaScript reads it back as the same character.
  const settings = JSON.stringify(config).replaceAll('<', '\\u003c')
  const page = html.toString().replace(/(?<=<title>)[^<]*/, config.APP_NAME)
  // The replacement is a function because "$" signs in a replacement string can be read as
  // patterns. Placed first in the head, the settings exist before later scripts run.
  return Buffer.from(page.replace('<head>', () => `<head><script>globalThis.__BUILD__=${settings}</script>`))
}

async function readBuild(folder: string, cacheFolder: string): Promise<Map<string, BuildFile>> {
  const entries = await readdir(folder, {recursive: true, withFileTypes: true})
  const files = new Map<string, BuildFile>()
  for (const entry of entries.filter(each => each.isFile())) {
    const path = join(entry.parentPath, entry.name)
    const plain = await readFile(path)
    // index.html gets no small version here, since its bytes still change with profile and
    // language; page compresses the finished result.
    const isText = !alreadyCompressed.test(path) && !path.endsWith('index.html')
    const small = isText ? once(encoding => keptByContent(cacheFolder, encoding, plain, () => compress(plain, encoding, 9))) : undefined
    // The best compression takes its time. Whoever asks is told if it fails.
    small?.('br').catch(() => {})
    files.set(`/${relative(folder, path).replaceAll(sep, '/')}`, {plain, small})
  }
  return files
}
