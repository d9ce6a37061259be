import {useState} from 'react'
import {View} from 'react-native'
import type {Row} from './Row'
import {Choice, Choices, Press, Toggle} from './rows'
import type {Services, Switches} from './steerSandbox'
import type {Sandbox} from './useSandbox'

const effects = {
  failing: ['Failing', 'They answer with 500'],
  offline: ['Offline', 'The line is cut'],
  blocked: ['Blocked', 'Bot protection turns the app away'],
  html: ['Web page', 'They send one in place of their answer, as a hotel’s network does'],
  empty: ['Nothing to tell', 'Those that decorate the home page have nothing to show'],
} as const

const toggles = {
  refusedRefresh: ['Logins can’t be renewed', 'Whoever has a token that ran out is signed out'],
  unreadable: ['One record is broken', 'Kelmora’s lists come with null in place of their first record, and an error'],
  unauthorized: ['A 401 beside each answer', 'Kelmora’s service has done what was asked all the same'],
  expiredCodes: ['One-time codes come too late', undefined],
} as const

const times = [
  [0, 'No'],
  [500, '0.5 s'],
  [1000, '1 s'],
  [3000, '3 s'],
  [10_000, '10 s'],
] as const

const days = [
  [0, 'Today'],
  [1, 'Tomorrow'],
  [7, 'In a week'],
  [30, 'In a month'],
] as const

const named = (services: Services | undefined) => (Array.isArray(services) ? services.join(', ') : 'every service')

/** The sandbox's switches, each effective at once. */
export function troubles({switches, services, tell}: Sandbox): Row[] {
  const set = (change: Switches) => tell('switches', {...switches, ...change})
  const only = (label: string, chosen: Services | undefined, onChange: (services: Services) => unknown) => (
    <OnlySome label={label} chosen={chosen} services={services} onChange={onChange} />
  )
  const {slow = 0, slowServices, slowAfter = false, daysLater = 0} = switches
  return [
    {
      words: 'Slow services',
      shown: (
        <>
          <Choice
            label="Slow"
            hint={slow ? `Waits: ${named(slowServices)}` : undefined}
            value={slow}
            options={times}
            onChange={time => set(time ? {slow: time} : {slow: undefined, slowServices: undefined, slowAfter: undefined})}
          />
          {slow ? (
            <>
              <Toggle
                label="Only the answer is slow"
                hint="They do at once what they are asked to"
                isOn={slowAfter}
                onChange={isOn => set({slowAfter: isOn || undefined})}
              />
              {only('Slow', slowServices, names => set({slowServices: names}))}
            </>
          ) : null}
        </>
      ),
    },
    ...Object.entries(effects).map(([key, [label, hint]]): Row => {
      const chosen = switches[key as keyof typeof effects]
      return {
        words: `${label} services`,
        shown: (
          <>
            <Toggle
              label={label}
              hint={chosen ? `Now: ${named(chosen)}` : hint}
              isOn={Boolean(chosen)}
              onChange={isOn => set({[key]: isOn || undefined})}
            />
            {chosen ? only(label, chosen, names => set({[key]: names})) : null}
          </>
        ),
      }
    }),
    {
      words: 'Expired login: access token',
      shown: (
        <RunOut
          onPress={async () => {
            await set({expiredToken: true})
            await set({expiredToken: undefined})
          }}
        />
      ),
    },
    ...Object.entries(toggles).map(([key, [label, hint]]): Row => {
      const isOn = switches[key as keyof typeof toggles] ?? false
      return {
        words: [label, hint].join(' '),
        shown: <Toggle label={label} hint={hint} isOn={isOn} onChange={on => set({[key]: on || undefined})} />,
      }
    }),
    {
      words: 'Clock: days later',
      shown: (
        <Choice
          label="Clock"
          hint="Watch lists tell what came on offer since"
          value={daysLater}
          options={days}
          onChange={later => set({daysLater: later || undefined})}
        />
      ),
    },
  ]
}

function RunOut({onPress}: {onPress: () => Promise<void>}) {
  const [isDone, setDone] = useState(false)
  return (
    <Press
      label="Let access tokens run out"
      hint="All of them, now. The next request renews the login."
      value={isDone ? 'Done' : undefined}
      onPress={() => onPress().then(() => setDone(true))}
    />
  )
}

interface OnlySomeProps {
  label: string
  chosen: Services | undefined
  services: string[]
  onChange: (services: Services) => unknown
}

/** Which services an effect hits. */
function OnlySome({label, chosen, services, onChange}: OnlySomeProps) {
  const [isOpen, setIsOpen] = useState(false)
  if (!isOpen) return <Press label="Only some services" value="Choose" onPress={() => setIsOpen(true)} />
  return (
    <View style={{paddingHorizontal: 12, paddingBottom: 12}}>
      <Choices
        label={`${label}: only some services`}
        chosen={Array.isArray(chosen) ? chosen : []}
        options={services}
        onChange={names => onChange(names.length ? names : true)}
      />
    </View>
  )
}

/** What is out of the ordinary now, in words. */
export function troublesOn({switches, configuration}: Sandbox): string[] {
  const {slow, slowServices, slowAfter, daysLater, expiredToken} = switches
  const changed = Object.keys(configuration)
  return [
    slow && `${slowAfter ? 'Late answers' : 'Slow'} by ${slow / 1000} s: ${named(slowServices)}`,
    ...Object.entries(effects).map(([key, [label]]) => {
      const chosen = switches[key as keyof typeof effects]
      return chosen && `${label}: ${named(chosen)}`
    }),
    expiredToken && 'Access tokens run out',
    ...Object.entries(toggles).map(([key, [label]]) => switches[key as keyof typeof toggles] && label),
    daysLater && `Clock: ${daysLater} ${daysLater === 1 ? 'day' : 'days'} later`,
    changed.length > 0 && `Remote configuration: ${changed.join(', ')}`,
  ].filter(line => typeof line === 'string')
}
