import {spawn} from 'node:child_process'
import {readdirSync, rmSync, statSync, utimesSync} from 'node:fs'
import {expoCli, expoEnvironment, root} from '../expo.mjs'

const bundles = '.cache/tested-phones'
const folders = ['apps', 'core', 'design-system', 'feature', 'platform', 'start', 'scripts/babel', 'scripts/bundler']
const files = ['index.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js', 'node_modules/.package-lock.json']

const changeOf = path => statSync(root + path, {throwIfNoEntry: false})?.mtimeMs ?? 0
const filesIn = folder => readdirSync(root + folder, {recursive: true, encoding: 'utf8'}).map(name => `${folder}/${name}`)
const isTest = path => /\.(test|phone)\./.test(path)

/** Bundles both phone apps for their tests, unless that was done after the last change of the code. */
export default async function bundle() {
  const made = changeOf(`${bundles}/metadata.json`)
  if ([...files, ...folders.flatMap(filesIn)].every(path => isTest(path) || changeOf(path) < made)) return

  const began = new Date()
  rmSync(root + bundles, {recursive: true, force: true})
  const options = ['--dev', '--no-bytecode', '--no-minify', '--platform', 'android', '--platform', 'ios', '--output-dir', bundles]
  const child = spawn(process.execPath, [expoCli, 'export', ...options], {
    cwd: root,
    env: {...expoEnvironment, EXPO_OVERRIDE_METRO_CONFIG: `${root}scripts/bundler/phoneTests.js`},
  })
  let output = ''
  for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
  const status = await new Promise(done => child.on('close', done))
  if (status !== 0) throw new Error(`The phones' apps can't be bundled. ${output}`)
  utimesSync(`${root}${bundles}/metadata.json`, began, began)
}
