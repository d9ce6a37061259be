import {defineConfig, type OxlintConfig} from 'oxlint'

type Message = string

/** Rooms of the house, from the top down: each imports from those below it only. */
const rooms = ['start', 'apps', 'feature', 'core', 'design-system', 'platform']
/** Floors of the apps, likewise. */
const floors = {
  zv: ['root', 'screens', 'listing-card', 'actions', 'navigation', 'analytics', 'listings', 'criteria', 'base', 'kit'],
  kvt: ['root', 'screens', 'listings', 'search', 'user', 'navigation', 'analytics', 'base', 'kit'],
}

const device =
  /^(expo-(apple-authentication|application|clipboard|constants|crypto|device|file-system|haptics|location|screen-orientation|secure-store|splash-screen|sqlite|updates|video|web-browser)|react-native-(maps|mmkv|nitro-modules|pdf|webview)|@react-native-(async-storage|community)\/.*|leaflet)$/

const modal = {name: 'react-native', importNames: ['Modal'], message: 'Use that of platform/modal: "back" and the keyboard know of it.'}

const forbid = (...rows: [RegExp, Message][]): NonNullable<OxlintConfig['rules']> => ({
  'no-restricted-imports': ['error', {paths: [modal], patterns: rows.map(([{source: regex}, message]) => ({regex, message}))}],
})

const everywhere: [RegExp, Message][] = [
  [device, 'Device libraries belong to platform/: call the small interface there.'],
  [/^(\.\.\/)+(apps|feature|core|design-system|platform|sandbox)\//, 'Use the alias "@/" to reach another room.'],
  [/^@\/apps\//, 'The apps have aliases of their own: "@zv/" and "@kvt/".'],
]
const oneWay = `Imports run one way: ${rooms.join(' → ')}.`
const above = (room: string) => [...rooms.slice(0, rooms.indexOf(room)), 'sandbox'].join('|')
const below = (room: string): [RegExp, Message][] => [
  ...everywhere,
  [new RegExp(`^@/(${above(room)})(/|$)`), oneWay],
  [/^@(zv|kvt)\//, oneWay],
]

const floorRules = (['zv', 'kvt'] as const).flatMap(app =>
  floors[app].map((floor, index) => {
    const above = floors[app].slice(0, index)
    return {
      files: [`apps/${app}/src/${floor}/**`],
      rules: forbid(
        ...everywhere,
        [new RegExp(`^@${app === 'zv' ? 'kvt' : 'zv'}/|^@/sandbox(/|$)`), 'The two apps do not know each other.'],
        ...(above.length
          ? [[new RegExp(`^@${app}/(${above.join('|')})/`), `Imports run down: ${floors[app].join(' → ')}.`] as [RegExp, Message]]
          : []),
        [
          new RegExp(`^(\\.\\./)+(${floors[app].filter(name => name !== floor).join('|')})/`),
          `Use the alias "@${app}/" to reach another floor.`,
        ],
      ),
    }
  }),
)

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc', 'jest'],
  jsPlugins: ['./scripts/lint/phones.mjs'],
  categories: {correctness: 'error', suspicious: 'off', perf: 'off'},
  env: {browser: true, es2024: true, jest: true},
  rules: {
    'import/no-cycle': 'error',
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    eqeqeq: ['error', 'always', {null: 'ignore'}],
    'typescript/no-floating-promises': 'error',
    'typescript/await-thenable': 'error',
    'typescript/no-misused-promises': 'off',
    'typescript/unbound-method': 'off',
    'typescript/no-misused-spread': 'off',
    'typescript/require-array-sort-compare': 'off',
    'typescript/no-base-to-string': 'off',
    'no-unused-vars': ['error', {argsIgnorePattern: '^_', varsIgnorePattern: '^_', caughtErrors: 'none'}],
    'jest/expect-expect': 'off',
    'jest/no-conditional-expect': 'off',
    'jest/valid-title': 'off',
    ...forbid(...everywhere),
  },
  overrides: [
    {files: ['platform/**'], rules: forbid(...below('platform').filter(([regex]) => regex !== device))},
    {files: ['platform/modal/index.tsx'], rules: {'no-restricted-imports': 'off'}},
    {files: ['design-system/**'], rules: forbid(...below('design-system'))},
    {files: ['core/**'], rules: forbid(...below('core'))},
    {files: ['start/**'], rules: forbid(...everywhere, [/^@\/sandbox(\/|$)/, oneWay])},
    {files: ['core/market-data/**'], rules: forbid(...everywhere, [/^@/, 'Market data is plain data, also read by the sandbox.'])},
    {files: ['feature/**'], rules: forbid(...below('feature'))},
    {
      files: ['feature/agents/**', 'feature/listing-actions/**'],
      rules: forbid(...below('feature'), [/^@\/feature\/ldp(\/|$)/, 'The listing page imports these features, never the reverse.']),
    },
    ...floorRules,
    {
      files: ['sandbox/**'],
      rules: forbid(
        [/^@(zv|kvt)?\//, 'The sandbox runs on Node alone: relative imports of data tables at most.'],
        [/\/(apps|feature|design-system)\//, 'The sandbox imports data tables at most.'],
      ),
    },
    {
      files: ['start/**', 'apps/**', 'feature/**', 'core/**', 'design-system/**', 'platform/**'],
      excludeFiles: ['**/*.test.*', '**/*.web.*'],
      rules: {
        'phones/no-compare-with-language': 'error',
        'no-restricted-properties': [
          'error',
          {property: 'toSorted', message: 'The phones’ engine lacks it: sort a copy.'},
          {object: 'Array', property: 'fromAsync', message: 'The phones’ engine lacks it.'},
        ],
      },
    },
    {files: ['scripts/**', '*.config.*', 'e2e/**', 'platform/**'], rules: {'no-console': 'off'}},
    {files: ['e2e/**'], rules: {'react/rules-of-hooks': 'off', 'no-empty-pattern': 'off'}},
  ],
  ignorePatterns: ['dist', '.cache', '**/generated/**'],
})
