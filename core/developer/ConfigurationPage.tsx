import {useEffect, useState} from 'react'
import {initialValuesOf, receivedOr} from '@/core/config/readRemoteValue'
import {remoteConfig} from '@/core/config/remoteConfig'
import {parseJson} from '@/core/storage/parseJson'
import {Button} from '@/design-system/button/Button'
import {relaunch} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'
import {FoundRows} from './FoundRows'
import type {Row} from './Row'
import {Note, Toggle, Typed} from './rows'
import {useSandbox} from './useSandbox'

type Values = Record<string, unknown>

/** What the main app reads. */
const ofMainApp = initialValuesOf(remoteConfig)

/** Remote configuration, which the app reads when it starts. A sandbox sends other values on demand; `initial` hold until a service tells any. */
export function ConfigurationPage({initial = ofMainApp}: {initial?: Values}) {
  const sandbox = useSandbox()
  if (sandbox === null) return <Received initial={initial} />
  if (!sandbox) return null

  const {configuration, tell} = sandbox
  const sent = sandbox.sent[buildConfig.COUNTRY]
  const set = (key: string, value: unknown) => tell('configuration', {...configuration, [key]: value})
  const rows = Object.keys(initial)
    .sort((one, other) => one.localeCompare(other))
    .map((key): Row => {
      const value = sent[key] ?? initial[key]
      const label = key in configuration ? `${key} (changed)` : key
      if (typeof initial[key] === 'boolean')
        return {words: key, shown: <Toggle label={label} isOn={value === true} onChange={isOn => set(key, isOn)} />}
      return {
        words: key,
        shown: (
          <Written
            key={JSON.stringify(value)}
            label={label}
            value={value}
            kind={typeof initial[key] as Kind}
            onChange={next => set(key, next)}
          />
        ),
      }
    })
  return (
    <FoundRows sections={[{title: 'Remote configuration', rows}]}>
      <Button onPress={() => void relaunch('Remote configuration')}>
        <Button.Text>Start afresh with these</Button.Text>
      </Button>
    </FoundRows>
  )
}

/** What real services have told. Nobody changes it here. */
function Received({initial}: {initial: Values}) {
  const [rows, show] = useState<Row[]>([])
  useEffect(() => {
    const received = Object.keys(initial)
      .sort((one, other) => one.localeCompare(other))
      .map(async (key): Promise<Row> => {
        const value = await receivedOr(key, initial[key])
        return {words: key, shown: <Note>{`${key}: ${typeof value === 'string' ? value : JSON.stringify(value)}`}</Note>}
      })
    void Promise.all(received).then(show)
  }, [initial])
  return <FoundRows sections={[{title: 'Remote configuration', rows}]} />
}

type Kind = 'string' | 'number' | 'object'

interface WrittenProps {
  label: string
  value: unknown
  kind: Kind
  onChange: (value: unknown) => unknown
}

/** A value that is typed: a text, a number or a record. */
function Written({label, value, kind, onChange}: WrittenProps) {
  const isText = kind === 'string'
  const before = isText ? String(value) : JSON.stringify(value)
  const [typed, setTyped] = useState(before)
  const next = isText ? typed : parseJson(typed)
  const isValid = typeof next === kind
  return (
    <Typed
      label={label}
      value={typed}
      errorText={isValid ? undefined : `This is no ${kind === 'number' ? 'number' : 'JSON record'}`}
      onChangeText={setTyped}
      onBlur={() => isValid && typed !== before && void onChange(next)}
    />
  )
}
