import {join} from 'node:path'
import {Hono} from 'hono'
import {cors} from 'hono/cors'
import {browserBuild} from './browser-build/browserBuild.ts'

export interface SandboxOptions {
  /** Folder of the exported browser build, served beside the answers. */
  dist?: string
  /** Where compressed files and the users' database are kept. */
  cacheFolder?: string
}

export async function createSandbox({dist, cacheFolder = '.cache'}: SandboxOptions = {}): Promise<Hono> {
  const app = new Hono()
  app.use(cors({origin: '*', exposeHeaders: ['etag', 'cf-ray']}))
  app.get('/sandbox/health', c => c.json({ok: true}))
  if (dist) app.route('/', await browserBuild(dist, join(cacheFolder, 'brotli')))
  app.notFound(c => c.json({error: `The sandbox has no answer for ${c.req.method} ${c.req.path}`}, 404))
  return app
}
