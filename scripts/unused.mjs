// Names what neither the apps nor their gallery use. Tests don't count: they would keep alive what nobody else wants.
import {execFile} from 'node:child_process'
import {mkdirSync, writeFileSync} from 'node:fs'
import {root} from './expo.mjs'
import {unusedTexts} from './unusedTexts.mjs'

const config = `${root}.cache/unused.json`
mkdirSync(`${root}.cache`, {recursive: true})
writeFileSync(
  config,
  JSON.stringify({
    entry: [
      'index.ts!',
      'platform/build-config/*.ts!',
      '**/*.{web,ios,android,native}.{ts,tsx}!',
      '**/*.stories.tsx!',
      'sandbox/main.ts!',
      '{e2e,scripts}/**/*.{ts,mjs,js}!',
    ],
    project: ['{apps,core,design-system,feature,platform,sandbox,start}/**/*.{ts,tsx}!', '!**/*.{test,phone}.{ts,tsx}!', '!**/testing/**!'],
    // The gallery lists whole folders of icons.
    ignore: ['**/icons/**'],
    ignoreExportsUsedInFile: true,
    include: ['files', 'exports', 'types', 'enumMembers'],
  }),
)

/** Browsers and phones have files of their own: what one of them uses is used. */
const unusedWith = tsConfig =>
  new Promise((resolve, reject) => {
    const options = ['--directory', root, '--config', config, '--tsConfig', tsConfig, '--production', '--no-progress', '--reporter', 'json']
    execFile(process.execPath, [`${root}node_modules/knip/bin/knip.js`, ...options], {maxBuffer: 1e8}, (_, answer, trouble) => {
      if (!answer) return reject(new Error(trouble))
      const kinds = JSON.parse(answer).issues.flatMap(({file, ...found}) =>
        Object.entries(found).map(([kind, items]) => ({file, kind, items})),
      )
      resolve(kinds.flatMap(({file, kind, items}) => items.map(({name, line}) => (kind === 'files' ? file : `${file}:${line} ${name}`))))
    })
  })

const [browsers, phones] = await Promise.all(['tsconfig.json', 'tsconfig.phone.json'].map(unusedWith))
const unused = [...browsers.filter(each => phones.includes(each)), ...unusedTexts()]
for (const each of unused) console.log(each)
if (unused.length > 0) process.exitCode = 1
