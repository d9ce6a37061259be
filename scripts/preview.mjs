// Makes the production build for browsers and serves it: http://localhost:8090, or my.localhost:8090 for another product.
import {spawn, spawnSync} from 'node:child_process'
import {expoCli, expoEnvironment, root} from './expo.mjs'

const options = {cwd: root, stdio: 'inherit', env: expoEnvironment}
const made = spawnSync(process.execPath, [expoCli, 'export', '--platform', 'web', '--output-dir', 'dist'], options)
if (made.status !== 0) process.exit(made.status ?? 1)
const served = spawn(
  process.execPath,
  ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', 'sandbox/main.ts', '--dist', 'dist', '--port', process.env.PORT ?? '8090'],
  options,
)
process.on('SIGINT', () => served.kill())
process.on('SIGTERM', () => served.kill())
