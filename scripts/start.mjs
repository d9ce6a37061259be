// Opens the app in a browser, or on a phone that is named ("android", "ios"): starts the sandbox, and the bundler that passes the sandbox's
// paths on to it.
import {spawn} from 'node:child_process'
import {rmSync} from 'node:fs'
import {expoCli, expoEnvironment, root} from './expo.mjs'

const port = process.env.PORT ?? '8081'
const sandboxPort = process.env.SANDBOX_PORT ?? '8090'
const address = `http://localhost:${port}`
const options = {cwd: root, stdio: 'inherit', env: {FLAVOR: 'internal', ...expoEnvironment, SANDBOX_PORT: sandboxPort}}

const watched = ['--watch', '--watch-preserve-output', '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON']
const sandbox = spawn(process.execPath, [...watched, 'sandbox/main.ts', '--port', sandboxPort], options)
const phone = process.argv[2]
if (phone) {
  // An earlier project may be another product's.
  rmSync(root + phone, {recursive: true, force: true})
  options.env.ONE_PRODUCT = '1'
}
const bundler = spawn(process.execPath, [expoCli, ...(phone ? [`run:${phone}`] : ['start', '--web']), '--port', port], options)

const stop = () => {
  sandbox.kill()
  bundler.kill()
}
for (const child of [sandbox, bundler]) child.on('exit', stop)
process.on('SIGINT', stop)
process.on('SIGTERM', stop)

if (!phone) await openBrowser()

async function openBrowser() {
  const answers = () =>
    fetch(address).then(
      () => true,
      () => false,
    )
  while (bundler.exitCode === null && !(await answers())) await new Promise(resolve => setTimeout(resolve, 200))
  console.log(`\nThe app is at ${address}\n`)
  if (process.stdout.isTTY) {
    const opener = {darwin: 'open', win32: 'explorer'}[process.platform] ?? 'xdg-open'
    // On a machine without one the address above will do.
    spawn(opener, [address], {stdio: 'ignore'}).on('error', () => {})
  }
}
