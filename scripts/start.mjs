// Starts the app in a browser: the sandbox, and the bundler that passes the sandbox's paths on to it.
import {spawn} from 'node:child_process'
import {expoCli, expoEnvironment, root} from './expo.mjs'

const port = process.env.PORT ?? '8081'
const sandboxPort = process.env.SANDBOX_PORT ?? '8090'
const options = {cwd: root, stdio: 'inherit', env: {...expoEnvironment, SANDBOX_PORT: sandboxPort}}

const running = [
  spawn(
    process.execPath,
    [
      '--watch',
      '--watch-preserve-output',
      '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON',
      'sandbox/main.ts',
      '--homes',
      '300',
      '--port',
      sandboxPort,
    ],
    options,
  ),
  spawn(process.execPath, [expoCli, 'start', '--web', '--port', port], options),
]
const stop = () => running.forEach(child => child.kill())
running.forEach(child => child.on('exit', stop))
process.on('SIGINT', stop)
process.on('SIGTERM', stop)
