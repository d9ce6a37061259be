import {login} from '@/core/account/login'
// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {Tokens} from '@kvt/base/Tokens'
import {queryUserAccount} from '@kvt/user/account'
import {Authenticator} from '@kvt/user/Authenticator'
import {newSearch} from '@kvt/search/Search'
import {searchListings} from '../searchListings'
import {captureLead} from './captureLead'
import {phonesOf} from './phonesOf'

afterEach(() => login.end())

test('the service learns who calls whom, about which home', async () => {
  const sandbox = await createSandbox({inMemory: true})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
  Tokens.save(await new Authenticator().emailLogin('demo@zorvani.example', 'welcome-home'))
  const [listing] = (await searchListings(newSearch('rent'), {lsotEnabled: true})).items!
  const listerId = listing.listers![0].id
  await captureLead({listing, listerId, leadSourceAction: 'call', leadSourcePage: 'SRP'}, await queryUserAccount())
  const {enquiries} = (await (await sandbox.request('/sandbox/enquiries')).json()) as {enquiries: object[]}
  expect(enquiries.at(-1)).toMatchObject({
    listingId: Number(listing.id),
    agentId: Number(listerId),
    enquiryType: 'Call',
    leadIntent: 'RENT',
    sent: {input: {email: 'demo@zorvani.example'}},
  })
})

test('a business that passes messages on is written to in place of the agent, and nobody is called at a number for messages', () => {
  const phones = [
    {number: '+60 3', label: 'Office'},
    {number: '+60 1', label: 'WhatsApp', via: '+60 9'},
  ]
  expect(phonesOf({contact: {phones}})).toEqual({toCall: ['+60 3'], toChat: '+60 9'})
  expect(phonesOf({contact: {phones: [{number: '+60 1', label: 'whatsapp'}]}})).toEqual({toCall: [], toChat: '+60 1'})
  expect(phonesOf({contact: null})).toEqual({toCall: [], toChat: undefined})
})
