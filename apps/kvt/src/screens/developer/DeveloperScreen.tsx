/*
 * Lists in titled sections what a developer can look up or switch while the app runs: environment,
 * delays, themes, storage, market settings, what analytics heard and sample homes. Most switches
 * write to `developerOptions`, whose data is read again while rendering. A new environment and
 * flushed storage both end in a restart. The same route with `page` set shows the configuration
 * page instead, and several rows depend on whether a sandbox was found.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import type {Environment} from '@/core/config/Environment'
import {sharedFlags} from '@/core/config/featureFlagAtom'
import {installationId} from '@/core/config/installationId'
import {initialValuesOf} from '@/core/config/readRemoteValue'
import {remoteConfig} from '@/core/config/remoteConfig'
import {ConfigurationPage} from '@/core/developer/ConfigurationPage'
import {FoundRows, type Section} from '@/core/developer/FoundRows'
import {OnNow} from '@/core/developer/OnNow'
import type {Row} from '@/core/developer/Row'
import {Choice, Note, Press, Toggle, Typed} from '@/core/developer/rows'
import {troubles, troublesOn} from '@/core/developer/troubles'
import {useSampleHomes} from '@/core/developer/useSampleHomes'
import {useSandbox} from '@/core/developer/useSandbox'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import {DebugApiEnvironmentRecord} from '@/core/storage/key-value/DebugApiEnvironmentRecord'
import {Button} from '@/design-system/button/Button'
import {analyticsSink} from '@/platform/analytics-sink'
import {relaunch} from '@/platform/app-info'
import {asyncStorage} from '@/platform/async-storage'
import {engagement} from '@/platform/engagement'
import {linking} from '@/platform/linking'
import {serviceOrigin} from '@/platform/service-origin'
import {visitorId} from '@kvt/analytics/visitorId'
import {appConfiguration} from '@kvt/base/appConfiguration'
import {developerOptions} from '@kvt/base/developerOptions'
import {remoteToggles} from '@kvt/base/Toggles'
import {Tokens} from '@kvt/base/Tokens'
import {useTheme} from '@kvt/kit/theme'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'

/**
 * Adds this screen's parameters to the app's routes. With `page` the route leads to the remote
 * configuration, so the screen can push itself a second time; without parameters it is the list.
 */
declare module '@kvt/base/routes' {
  interface RouteParams {
    DeveloperOptions: {page?: 'configuration'; title?: string} | undefined
  }
}

/** Remote configuration, as far as this app and the pages that it shares read it, and the oldest build that may still be used. */
const keys: string[] = ['v5PlatformSearchEnabled', 'maintenanceStartDateTime', 'maintenanceEndDateTime', 'maintenanceBufferTime']
/**
 * An entry counts if its key is named above or is one of the values, not the names, of the shared
 * flags.
 */
const isRead = ([key]: [string, unknown]) => keys.includes(key) || Object.values<string>(sharedFlags).includes(key)
/**
 * Put together once, when the module loads. The app's own toggles are spread after the remote
 * values and win where both have a key.
 */
const configuration = {
  ...Object.fromEntries(Object.entries(initialValuesOf(remoteConfig)).filter(isRead)),
  ...remoteToggles,
  oldestBuild: 1,
}

/**
 * The value that is kept comes first, the label second: choosing DEVELOPMENT sets 'Integration'.
 */
const endpoints = [
  ['Production', 'PRODUCTION'],
  ['Staging', 'STAGING'],
  ['Integration', 'DEVELOPMENT'],
] as const

/**
 * Pairs of value and label as well: 0 becomes [0, 'NONE'] and 250 becomes [250, '250ms'].
 */
const delays = [0, 250, 500, 1000, 2000, 3000, 5000, 10_000].map(ms => [ms, ms ? `${ms}ms` : 'NONE'] as const)

/** The tokens of one environment mean nothing to another. */
async function setEnvironment(environment: Environment) {
  // The restart has to stay last. The choice is set before it, and the old tokens are awaited, so
  // the app doesn't start against the new environment with the tokens of the former one.
  new DebugApiEnvironmentRecord().set(environment)
  await Tokens.invalidate()
  await relaunch('Switching Api environment')
}

/**
 * Puts all options back but for `registered`, which the caller decides: Reset keeps the person a
 * developer, Remove doesn't. Whoever is on Staging already keeps their login and sees no restart.
 */
async function leave({registered}: {registered: boolean}) {
  developerOptions.reset({registered})
  if (apiEnvironment() !== 'Staging') await setEnvironment('Staging')
}

/** What outside services would have heard, the newest first. */
function toldRows(): Row[] {
  // The name comes first, then a line for each fact. Facts that are empty texts are left out, but
  // 0 and false are told. JSON keeps the text "1" apart from the number 1.
  const events = analyticsSink.told.map(({name, facts = {}}) => [
    name,
    ...Object.entries(facts).flatMap(([fact, value]) => (value === '' ? [] : [`${fact}: ${JSON.stringify(value)}`])),
  ])
  const calls = engagement.calls.map(({operation, values}) => [operation, ...values])
  // Turning the joined list round puts the events first and the calls after them, both with the
  // newest on top. The two aren't merged by time. `words` holds the same as the note, on one line.
  return [...calls, ...events].reverse().map(lines => ({words: lines.join(' '), shown: <Note>{lines.join('\n')}</Note>}))
}

/** The market's own settings, which are part of the build. */
function settingRows(): Row[] {
  // These are the developer's own changes, not the constant of the same name above.
  const {configuration} = developerOptions.data
  // `change` spreads the earlier changes first, so that setting one name doesn't drop the others.
  const change = (name: string, value: unknown) => developerOptions.change({configuration: {...configuration, [name]: value}})
  // The names come from the build's settings, so each of them has a row even before anybody has
  // changed it. Booleans get a toggle, everything else a field whose content is kept as text.
  return Object.entries(appConfiguration).map(([name, value]) => ({
    words: name,
    shown:
      typeof value === 'boolean' ? (
        <Toggle label={name} isOn={value} onChange={isOn => change(name, isOn)} />
      ) : (
        <Typed label={name} value={value} onChangeText={text => change(name, text)} />
      ),
  }))
}

/** For the people who make the app: which services it talks to, and trouble on purpose. */
export const DeveloperScreen = observer(function DeveloperScreen({navigation, route}: ScreenProps<'DeveloperOptions'>) {
  // All hooks run before the two early returns below, as React needs the same hooks at every
  // render.
  const sandbox = useSandbox()
  const homes = useSampleHomes()
  const {isDarkMode, useDeviceSettings, switchTheme, deviceSettingsOnChange} = useTheme()
  if (route.params?.page) return <ConfigurationPage initial={configuration} />
  // Undefined means that the search for a sandbox isn't over. Further down a falsy value means
  // that there is none, so this check can't be shortened to `!sandbox`.
  if (sandbox === undefined) return <LoadingScreen />

  const {delay, fetchLoggerEnabled, bypassedUpdate} = developerOptions.data
  // The label doubles as the row's `words`, so a plain button needs no more than a label and a
  // deed.
  const press = (label: string, onPress: () => unknown): Row => ({words: label, shown: <Press label={label} onPress={onPress} />})
  const ofSandbox = (label: string, path: string) => press(label, () => linking.openURL(`${serviceOrigin}/sandbox/${path}`))
  const sections: Section[] = [
    {
      title: 'Network',
      rows: [
        {
          words: 'Endpoint environment',
          shown: (
            <Choice
              label="Endpoint"
              hint="Signs out and starts afresh"
              value={apiEnvironment()}
              options={endpoints}
              onChange={setEnvironment}
            />
          ),
        },
        {
          words: 'Delay',
          shown: <Choice label="Delay" value={delay} options={delays} onChange={ms => developerOptions.change({delay: ms})} />,
        },
        {
          words: 'Fetch Logging',
          shown: (
            <Toggle
              label="Fetch Logging"
              hint="Requests and answers in the console"
              isOn={fetchLoggerEnabled}
              onChange={isOn => developerOptions.change({fetchLoggerEnabled: isOn})}
            />
          ),
        },
      ],
    },
    {
      title: 'Extra',
      rows: [
        {
          words: 'Check Update',
          shown: (
            <Choice
              label="Check Update"
              value={bypassedUpdate ? 'skipped' : 'always'}
              options={[
                ['always', 'Always'],
                ['skipped', 'Skipped'],
              ]}
              onChange={choice => developerOptions.change({bypassedUpdate: choice === 'skipped'})}
            />
          ),
        },
        {words: 'Dark theme', shown: <Toggle label="Dark theme" isOn={isDarkMode} onChange={switchTheme} />},
        {
          words: 'Theme of the device',
          shown: <Toggle label="Follow the device’s theme" isOn={useDeviceSettings} onChange={deviceSettingsOnChange} />,
        },
        press('Invalidate Tokens', Tokens.invalidate),
        press('Flush Async Storage', async () => {
          // The restart waits until all keys that were there at the press are removed. If one
          // removal fails, `Promise.all` rejects and there is no restart.
          await Promise.all(asyncStorage.keysNow().map(key => asyncStorage.removeItem(key)))
          await relaunch('Flushed storage')
        }),
        press('Restart', () => relaunch('Restart')),
        {words: 'Instance ID', shown: <Note>Instance ID: {visitorId()}</Note>},
        {words: 'Anonymous ID', shown: <Note>Anonymous ID: {installationId()}</Note>},
      ],
    },
    {
      title: 'Sandbox',
      rows: [
        press('Remote configuration', () => navigation.push('DeveloperOptions', {page: 'configuration', title: 'Remote configuration'})),
        ...(sandbox
          ? [ofSandbox('Outbox: codes and messages', 'outbox'), ofSandbox('Whom people got in touch with', 'enquiries')]
          : [{words: 'Sandbox', shown: <Note>There is none at {serviceOrigin}.</Note>}]),
      ],
    },
    {
      title: 'Market',
      rows: [{words: 'Market', shown: <Note>Counts on pages that are opened from now on.</Note>}, ...settingRows()],
    },
    {title: 'Trouble on purpose', rows: sandbox ? troubles(sandbox) : []},
    {title: 'Told to analytics', rows: toldRows()},
    {
      title: 'Sample homes',
      rows: homes.map(([name, id]) => press(name, () => navigation.push('UnifiedLdp', {listing: {id: String(id)}}))),
    },
  ]
  // Without a sandbox there are no switches to have on, so the notice stays away.
  const unusual = sandbox ? troublesOn(sandbox) : []
  async function backToNormal() {
    // Empty objects replace what was switched on, first for the switches and then for the
    // configuration. The second waits for the first.
    await sandbox?.tell('switches', {})
    await sandbox?.tell('configuration', {})
  }
  return (
    <FoundRows sections={sections}>
      {unusual.length ? <OnNow lines={unusual} onEnd={backToNormal} /> : null}
      <View style={styles.ways}>
        <Button small type="secondary" style={styles.way} onPress={() => void leave({registered: true})}>
          <Button.Text>Reset</Button.Text>
        </Button>
        <Button
          small
          type="secondary"
          style={styles.way}
          onPress={() => {
            // Goes back first, because `leave` may restart the app. It isn't awaited, so the page
            // closes at once.
            navigation.goBack()
            void leave({registered: false})
          }}
        >
          <Button.Text>Remove</Button.Text>
        </Button>
      </View>
    </FoundRows>
  )
})

const styles = StyleSheet.create({ways: {flexDirection: 'row', gap: 12, paddingTop: 8}, way: {flex: 1}})
