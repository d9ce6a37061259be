import {promisify} from 'node:util'
import {brotliCompress, constants, gzip} from 'node:zlib'
import type {Context, MiddlewareHandler} from 'hono'

export type Encoding = 'br' | 'gzip'

/** Browsers ask for Brotli only where the line is safe, phones on the local network get gzip. */
export function encodingFor({req}: Context): Encoding | undefined {
  const accepted = req.header('accept-encoding') ?? ''
  return (['br', 'gzip'] as const).find(encoding => new RegExp(`\\b${encoding}\\b`).test(accepted))
}

const inBrotli = promisify(brotliCompress)
const inGzip = promisify(gzip)

/** Quality goes from 1, at once, to 9, for what is sent again and again. */
export const compress = (bytes: Buffer, encoding: Encoding, quality: number): Promise<Buffer> =>
  encoding === 'gzip'
    ? inGzip(bytes, {level: quality})
    : inBrotli(bytes, {params: {[constants.BROTLI_PARAM_QUALITY]: quality === 9 ? constants.BROTLI_MAX_QUALITY : quality}})

/** Less is quicker sent as it is. */
const WORTH_IT = 1000

/** Makes texts small that nobody has made small before. */
export const compressed: MiddlewareHandler = async (context, next) => {
  await next()
  const {res} = context
  const encoding = encodingFor(context)
  if (!encoding || !res.body || res.headers.has('content-encoding') || !/json|text/.test(res.headers.get('content-type') ?? '')) return
  const plain = Buffer.from(await res.arrayBuffer())
  const isLarge = plain.length >= WORTH_IT
  const headers = new Headers(res.headers)
  headers.append('vary', 'accept-encoding')
  if (isLarge) headers.set('content-encoding', encoding)
  context.res = undefined
  context.res = new Response(new Uint8Array(isLarge ? await compress(plain, encoding, 4) : plain), {status: res.status, headers})
}
