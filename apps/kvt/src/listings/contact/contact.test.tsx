import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {analyticsSink} from '@/platform/analytics-sink'
import {linking} from '@/platform/linking'
import {segmentClient} from '@kvt/analytics/segmentClient'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import type {Account} from '@kvt/user/account'
import {userMembers} from '@kvt/user/useUser'
import {captureLead} from './captureLead'
import type {Contact} from './Contact'
import {ContactBar} from './ContactBar'
import {ContactButton} from './ContactButton'
import {waysToCall, waysToChat} from './phones'

jest.mock('./captureLead', () => ({captureLead: jest.fn()}))
const opened = jest.spyOn(linking, 'openURL')
const leads = () => jest.mocked(captureLead).mock.calls.map(([{entities}, {way, account}]) => [entities[0].id, way, account?.email])

beforeEach(() => {
  opened.mockReset().mockResolvedValue()
  jest.mocked(captureLead).mockReset()
})

const ann = {
  id: 'ann',
  name: 'Ann',
  contact: {
    phones: [
      {number: '+60 111', label: 'Mobile'},
      {number: '+60 111', label: 'whatsapp'},
    ],
  },
}
const bob = {id: 'bob', name: 'Bob', contact: {phones: [{number: '+60 222', label: 'Mobile'}]}}

/** `email` is that of whoever is signed in. */
function shown({email, entities = [ann]}: {email?: string; entities?: (typeof ann)[]}) {
  const store = userMembers.newStore()
  const signIn = (address?: string) => (store.user.whenKnown = async () => (address ? ({email: address} as Account) : undefined))
  signIn(email)
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  const contact = {listing: {id: '7', channels: ['sale' as const]}, entities, source: 'pdp' as const}
  const {opened: pages} = renderInApp(
    <>
      <ContactButton way="call" contact={contact} />
      <ContactButton way="chat" contact={contact} />
    </>,
    {store},
  )
  return {gate: store.gate, user: store.user, pages, signIn, press: (name: string) => fireEvent.click(screen.getByRole('button', {name}))}
}

test('a call pressed twice is one call and one lead', async () => {
  const {press} = shown({email: 'me@x.example'})
  press('Call')
  press('Call')
  await waitFor(() => expect(leads()).toEqual([['ann', 'call', 'me@x.example']]))
  expect(opened.mock.calls).toEqual([['tel:+60111']])
})

test('nor is the second tap another call where the first has had its effect by then', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now())
  const {press} = shown({email: 'me@x.example'})
  press('Call')
  await waitFor(() => expect(leads()).toHaveLength(1))
  await act(async () => press('Call'))
  now.mockRestore()
  expect(leads()).toHaveLength(1)
  expect(opened).toHaveBeenCalledTimes(1)
})

test.each([
  [{isExpected: true}, {event_action: 'gatingCallDeveloper', event_label: 'lead', event_target: 'gatingCallDeveloper'}, 0],
  [{form: 'pdpForm'}, {event_action: 'gatingCall', event_source: 'pdpForm', event_target: 'call'}, 1],
] as const)('a call from a form, or after one, is told as such: %j', async (button, told, count) => {
  const log = jest.spyOn(analyticsSink, 'log')
  const store = userMembers.newStore()
  store.user.whenKnown = async () => ({email: 'me@x.example'}) as Account
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  const contact = {listing: {id: '7', channels: ['new' as const]}, entities: [ann], source: 'npdp' as const}
  renderInApp(<ContactButton way="call" contact={contact} {...button} />, {store})
  fireEvent.click(screen.getByRole('button', {name: 'Call'}))
  await waitFor(() => expect(log).toHaveBeenLastCalledWith('generate_lead', expect.objectContaining(told)))
  await act(async () => {})
  expect(leads()).toHaveLength(count)
})

test('of a form it is told who means to call before they have proved their address, and then that they did', async () => {
  const log = jest.spyOn(analyticsSink, 'log').mockClear()
  const store = userMembers.newStore()
  store.user.whenKnown = async () => undefined
  jest.spyOn(store.gate, 'open').mockResolvedValue('otp')
  const form = 'agentProfilePageEnquiryForm'
  renderInApp(<ContactButton way="call" form={form} contact={{entities: [ann], source: 'agentProfilePage'}} />, {store})
  fireEvent.click(screen.getByRole('button', {name: 'Call'}))
  await waitFor(() => expect(log).toHaveBeenCalledTimes(2))
  const told = {event_source: form, event_target: 'call'}
  expect(log.mock.calls).toMatchObject([
    ['navigation', {...told, event_action: 'gatingCall', event_label: 'intentionLead'}],
    ['agent_lead', {...told, event_action: 'gatingCallAgent', event_label: form}],
  ])
  expect(log.mock.lastCall![1]).not.toHaveProperty('content_type')
})

test.each([
  ['at the foot of a page', 'pdp', 'Call', {}, ['listingInteractions', 'pdp', 'call', 'Listing'], 'call'],
  ['at the foot of a page', 'pdp', 'WhatsApp', {}, ['listingInteractions', 'pdp', 'gatingWhatsapp'], 'whatsApp'],
  ['beside the name of an agent', 'pdp', 'Call', {isOnRow: true}, ['listingInteractions', 'lead', 'gatingCall'], 'call'],
  ['there by a guest', 'pdp', 'Call', {isOnRow: true, isGuest: true}, ['gatingEnquirer', 'lead', 'call'], 'call'],
  ['below a result', 'srpBrandingSnippet', 'Call', {}, ['listingInteractions', 'srpBrandingSnippet', 'call'], 'sms'],
  ['below a result', 'srpBrandingSnippet', 'WhatsApp', {}, ['listingInteractions', 'srpBrandingSnippet', 'whatsApp'], undefined],
] as const)('a contact %s (%s, %s, %j) is told as %j, and converts as %s', async (_, source, name, place, told, converted) => {
  const {isGuest = false, ...button}: {isGuest?: boolean; isOnRow?: boolean} = place
  const log = jest.spyOn(analyticsSink, 'log')
  const track = jest.spyOn(segmentClient, 'track').mockClear()
  const store = userMembers.newStore()
  store.user.whenKnown = async () => (isGuest ? undefined : ({email: 'me@x.example'} as Account))
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  jest.spyOn(store.gate, 'open').mockResolvedValue('otp')
  const contact = {listing: {id: '7', channels: ['sale' as const], attributes: {bathroom: 2}}, entities: [ann], source}
  renderInApp(<ContactButton way={name === 'Call' ? 'call' : 'chat'} contact={contact} {...button} />, {store})
  fireEvent.click(screen.getByRole('button', {name}))
  await waitFor(() => expect(log).toHaveBeenLastCalledWith('generate_lead', expect.anything()))
  const facts = log.mock.lastCall![1] as Record<string, string>
  expect(['event_category', 'event_label', 'event_target', 'content_type'].flatMap(fact => facts[fact] ?? [])).toEqual(told)
  await waitFor(() => expect(leads()).toHaveLength(1))
  expect((track.mock.lastCall?.[1] as Record<string, string> | undefined)?.['eventData.leadGenType']).toBe(converted)
})

test('the next user has called nobody', async () => {
  const {press, user} = shown({email: 'me@x.example'})
  const next = Promise.withResolvers<Account>()
  const asked = jest.spyOn(user, 'whoCalls').mockReturnValue(next.promise)
  press('Call')
  await waitFor(() => expect(asked).toHaveBeenCalled())
  await act(async () => {
    user.id = 'ben'
    next.resolve({email: 'ben@x.example'} as Account)
  })
  expect(leads()).toEqual([])
})

test('what a guest pressed last happens once they are known, and nothing of what they gave up', async () => {
  const {press, gate, pages, signIn} = shown({})
  press('Call')
  await waitFor(() => expect(pages()).toHaveLength(1))
  act(() => gate.close())
  press('WhatsApp')
  await waitFor(() => expect(pages()).toHaveLength(2))
  expect(opened).not.toHaveBeenCalled()
  signIn('new@x.example')
  gate.pass('otp')
  act(() => gate.close())
  await waitFor(() => expect(leads()).toEqual([['ann', 'whatsapp', 'new@x.example']]))
  expect(opened.mock.calls).toEqual([[expect.stringMatching(/^whatsapp:/)]])
})

test('of several people the one who was called has the lead', async () => {
  const {press} = shown({email: 'me@x.example', entities: [ann, bob]})
  press('Call')
  fireEvent.click(await screen.findByText('Bob · +60 222'))
  await waitFor(() => expect(leads()).toEqual([['bob', 'call', 'me@x.example']]))
})

test('whoever has written just before is no second lead', async () => {
  const store = userMembers.newStore()
  store.user.whenKnown = async () => undefined
  const gate = jest.spyOn(store.gate, 'open').mockResolvedValue('otp')
  renderInApp(<ContactButton isExpected way="sms" contact={{entities: [ann], source: 'developerProfilePage'}} />, {store})
  fireEvent.click(screen.getByRole('button', {name: 'Send a text message'}))
  await waitFor(() => expect(opened).toHaveBeenCalledWith(expect.stringMatching(/^sms:\+60111\?/)))
  expect(gate).toHaveBeenCalledTimes(1)
  expect(leads()).toEqual([])
})

test('a call that no app takes is no lead, and leaves people with the number', async () => {
  opened.mockRejectedValue(new Error('no dialler'))
  shown({email: 'me@x.example'}).press('Call')
  await screen.findByText(/\+60 111/)
  expect(leads()).toEqual([])
})

test('people are called at numbers for calls only, and written to through the business that passes it on', () => {
  const eve = {
    id: 'eve',
    contact: {
      phones: [
        {number: 'On request', label: 'Office'},
        {number: '+60 333', label: 'WhatsApp', via: '+60 999'},
      ],
    },
  }
  expect(waysToCall([eve, bob, {id: 'nobody', contact: null}])).toEqual([{entity: bob, number: '+60 222'}])
  expect(waysToChat([eve, bob])).toEqual([{entity: eve, number: '+60 999', isVia: true}])
})

test.each<[string, Contact, string]>([
  [
    'passes messages on reads whom one is for',
    {
      entities: [{id: '41', name: 'Eve', contact: {phones: [{number: '+60 333', label: 'WhatsApp', via: '+60 999'}]}}],
      source: 'agentProfilePage',
    },
    'Eve (agent 41)',
  ],
  [
    'answers for developers reads who asks',
    {listing: {id: '7', channels: ['new']}, entities: [{id: 'developer-1', type: 'developer'}], source: 'npdp'},
    'Ref ID: C8',
  ],
])('whoever %s', async (_, contact, words) => {
  const store = userMembers.newStore()
  store.user.whenKnown = async () => ({email: 'me@x.example', comId: 'C8'}) as Account
  store.authenticator.verifyUserExist = async () => ({id: '1', isEmailVerified: true})
  renderInApp(<ContactBar {...contact} />, {store})
  fireEvent.click(screen.getByRole('button', {name: 'WhatsApp'}))
  await waitFor(() => expect(decodeURIComponent(opened.mock.lastCall?.[0] ?? '')).toContain(words))
})

test('developers have no chat on their own page', () => {
  renderInApp(<ContactBar entities={[{id: 'developer-1', type: 'developer', name: 'Acme'}]} source="developerProfilePage" />)
  expect(screen.queryByRole('button', {name: 'WhatsApp'})).toBeNull()
})
