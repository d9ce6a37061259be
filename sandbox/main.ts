import {flushCompileCache} from 'node:module'
import {parseArgs} from 'node:util'
import {serve} from '@hono/node-server'
import {FULL_COUNT} from './data/listings.ts'
import {createSandbox} from './server.ts'

const {values} = parseArgs({
  options: {
    port: {type: 'string', default: '8090'},
    dist: {type: 'string'},
    memory: {type: 'boolean'},
    homes: {type: 'string'},
    pixels: {type: 'string'},
    late: {type: 'string'},
  },
})

const app = await createSandbox({
  dist: values.dist,
  inMemory: values.memory,
  homes: Number(values.homes ?? FULL_COUNT),
  pixels: values.pixels ? Number(values.pixels) : undefined,
  late: Number(values.late ?? 0),
})
// After the usual five seconds a busy machine would cut lines just as a page asks again.
const serverOptions = {keepAliveTimeout: 300_000}
serve({fetch: app.fetch, port: Number(values.port), serverOptions}, ({port}) => {
  console.log(`Sandbox: http://localhost:${port}`)
  // Whoever ends it leaves no time for that.
  flushCompileCache()
})
