import {login} from '@/core/account/login'
import {type ConnectionState, connectivity} from '@/platform/connectivity'
// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {Tokens} from '@kvt/base/Tokens'
import {newSearch} from '@kvt/search/Search'
import {queryUserAccount} from '@kvt/user/account'
import {Authenticator} from '@kvt/user/Authenticator'
import {isNew} from '../listingFacts'
import {searchListings} from '../searchListings'
import {captureLead, sendLead} from './captureLead'
import {leads} from './leadRequest'

let sandbox: Awaited<ReturnType<typeof createSandbox>>
beforeEach(async () => {
  sandbox = await createSandbox({inMemory: true})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
  Tokens.save(await new Authenticator().emailLogin('demo@zorvani.example', 'welcome-home'))
})
afterEach(() => login.end())

const enquiries = async () => ((await (await sandbox.request('/sandbox/enquiries')).json()) as {enquiries: object[]}).enquiries
const lastEnquiry = async () => (await enquiries()).at(-1)

test('the service learns who calls whom, about which home', async () => {
  const [listing] = (await searchListings(newSearch('rent'), {lsotEnabled: true})).items!
  const colleague = {id: '1', name: 'Somebody else'}
  const offered = {...listing, listers: [colleague, ...listing.listers!]}
  await captureLead({listing: offered, entities: listing.listers!, source: 'srp'}, {way: 'call', account: await queryUserAccount()})
  expect(await lastEnquiry()).toMatchObject({
    listingId: Number(listing.id),
    agentId: Number(listing.listers![0].id),
    enquiryType: 'Call',
    leadIntent: 'RENT',
    sent: {input: {email: 'demo@zorvani.example'}, leadManagement: {leadSourcePage: 'SRP'}},
  })
})

test('a message goes to an agent, to a developer, or about a project', async () => {
  const input = {message: 'Is it still there?', name: 'Ann Lee', email: 'ann@x.example', phone: '123456789'}
  const homes = (await searchListings(newSearch('buy'), {lsotEnabled: true, pageSize: 100})).items!
  const {listers} = homes.find(home => !isNew(home))!
  const send = async (contact: Parameters<typeof sendLead>[0]) => {
    await sendLead(contact, {way: 'email', input, intents: ['brochures'], withBrochure: true})
    return lastEnquiry()
  }
  expect(await send({entities: listers!, source: 'agentProfilePage'})).toMatchObject({
    agentId: Number(listers![0].id),
    leadIntent: 'OTHER',
    sent: {input, leadManagement: {leadSourcePage: 'APP'}},
  })
  expect(await send({entities: [{id: 'developer-1', type: 'developer'}], source: 'developerProfilePage'})).toMatchObject({sent: {input}})
  const project = homes.find(isNew)!
  const sent = (await send({listing: project, entities: project.organisations!, source: 'npdp'})) as {sent: object}
  expect(sent).toMatchObject({listingId: Number(project.id), sent: {input, sectionType: 2, intents: ['brochures']}})
  expect(sent.sent).not.toHaveProperty('leadManagement')
  await captureLead({listing: project, entities: project.organisations!, source: 'npdp'}, {way: 'whatsapp'})
  expect(await lastEnquiry()).toMatchObject({leadIntent: 'BUY'})
})

test('a call without a connection is told once there is one again, and only of who made it', async () => {
  const [listing] = (await searchListings(newSearch('rent'), {lsotEnabled: true})).items!
  const contact = {listing, entities: listing.listers!, source: 'srp'} as const
  const account = await queryUserAccount()
  const offline = {isConnected: false, isInternetReachable: false, type: 'none'} as const
  const state = jest.spyOn(connectivity, 'fetch').mockResolvedValue(offline)
  const changes: ((state: ConnectionState) => void)[] = []
  jest.spyOn(connectivity, 'subscribe').mockImplementation(listener => {
    changes.push(listener)
    return () => {}
  })
  await captureLead(contact, {way: 'call', account})
  await captureLead(contact, {way: 'whatsapp', account})
  await leads.tellWaiting()
  expect(await lastEnquiry()).toBeUndefined()
  state.mockRestore()
  for (const tell of changes) tell({isConnected: true, isInternetReachable: true, type: 'wifi'})
  await leads.tellWaiting()
  expect(await enquiries()).toMatchObject([{enquiryType: 'Call'}, {enquiryType: 'WhatsApp'}])

  jest.spyOn(connectivity, 'fetch').mockResolvedValueOnce(offline)
  await captureLead(contact, {way: 'call', account})
  await login.end()
  await leads.tellWaiting()
  expect(await enquiries()).toHaveLength(2)
})

test('a refusal within a usual answer is one', async () => {
  globalThis.fetch = async () => Response.json({data: {answer: {code: 'SPAM', statusCode: 429}}})
  await expect(sendLead({entities: [{id: '1'}], source: 'agentProfilePage'}, {way: 'email'})).rejects.toThrow('SPAM')
})
