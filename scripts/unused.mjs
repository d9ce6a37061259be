// Names what neither the apps nor their gallery use. Tests don't count: they would keep alive what nobody else wants.
import {execFile} from 'node:child_process'
import {globSync, mkdirSync, writeFileSync} from 'node:fs'
import {root} from './expo.mjs'
import {unusedTexts} from './unusedTexts.mjs'

/** Nobody in here uses it, and somebody outside relies on it: files with all that they export, or 'file name name' for single exports and texts. */
const keptForOthers = {
  'apps/zv/src/analytics/mapping/pageTypes.ts LISTING_DETAILS_ORIGINS': 'a set of pages that reports group by',
  'core/automation/tables/*.ts': 'test suites of others find views by these ids',
  'feature/ldp/testIds.ts': 'likewise, on the page that both apps share',
  'feature/listing-actions/testIds.ts': 'likewise, on its sheets',
  'feature/agents/texts/en.json view_all event_disclaimer_label event_disclaimer_title event_disclaimer_description':
    'words agreed on for agents’ pages',
}
const kept = Object.keys(keptForOthers).flatMap(each => {
  const [file, ...names] = each.split(' ')
  return names.length > 0 ? names.map(name => `${file} ${name}`) : file
})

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
      ...kept.filter(each => !each.includes(' ')).map(file => `${file}!`),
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
const withoutLine = unused.map(each => each.replace(/:\d+ /, ' '))
const needless = kept.filter(each => (each.includes(' ') ? !withoutLine.includes(each) : globSync(each, {cwd: root}).length === 0))
const found = [
  ...unused.filter((_, index) => !kept.includes(withoutLine[index])),
  ...needless.map(each => `${each} is kept for others (scripts/unused.mjs), and is gone or has a use in here`),
]
for (const each of found) console.log(each)
if (found.length > 0) process.exitCode = 1
