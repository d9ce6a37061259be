// Starts the app in a browser: the sandbox, and the bundler that passes the sandbox's paths on to it.
import {spawn} from 'node:child_process'
import {fileURLToPath} from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))
const port = process.env.PORT ?? '8081'
const sandboxPort = (process.env.SANDBOX_PORT ??= '8090')
const {CI: _unwatched, ...env} = process.env
const options = {cwd: root, stdio: 'inherit', env: {...env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1', BROWSER: 'none'}}

const running = [
  spawn(process.execPath, ['sandbox/main.ts', '--port', sandboxPort], options),
  spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', '--port', port], options),
]
const stop = () => running.forEach(child => child.kill())
running.forEach(child => child.on('exit', stop))
process.on('SIGINT', stop)
process.on('SIGTERM', stop)
