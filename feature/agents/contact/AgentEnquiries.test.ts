import {of} from 'rxjs'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {AgentEnquiries} from './AgentEnquiries'

let mockFlags: Record<string, unknown>
// Jest moves this call above the imports, so the factory fetches rxjs itself. It may use mockFlags
// because of the prefix 'mock', and reads it only when a flag is observed, after the test has set
// it.
jest.mock('@/core/config/featureFlags', () => ({
  observeFeatureFlag: (flag: string) => jest.requireActual<typeof import('rxjs')>('rxjs').of(mockFlags[flag]),
}))

test.each([
  ['a call', LeadType.Call, {enquiryVersion: 1}, false, {isEnquiryV2Enabled: false, isSendEnquiryFormStart: false}],
  ['a form that opens', LeadType.ContactForm, {enquiryVersion: 2}, true, {isEnquiryV2Enabled: true, isSendEnquiryFormStart: true}],
  ['a chat among agents', LeadType.WhatsApp, {enquiryVersion: 2, enableAgentEnquiry: true}, true, {isEnquiryV2Enabled: false}],
])('the service learns of %s what it learns of every other lead', async (_, leadType, flags, isAgentActive, told) => {
  mockFlags = flags
  const tell = jest.fn(async (_lead: object) => {})
  const account = {observeCurrentUser: () => of({isAgentActive})}
  await new AgentEnquiries({} as never, {tell} as never, account as never, 'sg').record({agentId: '5'}, leadType)
  const enquiry = {agentId: '5', listingId: '', enquiryType: leadType, leadIntent: 'BUY', marketplace: 'zv', ...told}
  expect(tell.mock.calls).toMatchObject([[{enquiries: [enquiry], userProfile: null}]])
})
