import {type AppConfiguration, tryConfiguration} from '@kvt/base/appConfiguration'
import type {Listing} from '../Listing'
import {brandOf, showsSRPLead} from './brandOf'

const agent = {listers: [{id: 'ann', name: 'Ann'}]}
const developer = {prices: [{type: 'new' as const}], organisations: [{id: 'acme', name: 'Acme'}]}

test.each<[boolean, string, Partial<Listing>]>([
  [true, 'an advert without a strip', {tier: 1, ...agent}],
  [false, 'one whose strip leads to the agent', {tier: 3, ...agent}],
  [true, 'a project, whose strip leads to its page', {tier: 4, ...developer}],
  [true, 'a home of an agency without an agent', {tier: 3, organisations: developer.organisations}],
  [false, 'a home that nobody answers for', {tier: 1}],
])('a button to get in touch: %s for %s', (isShown, _, facts) => expect(showsSRPLead({id: '1', ...facts})).toBe(isShown))

const agency = {id: 'acme', name: 'Acme Sdn. Bhd.', color: '#123456'}

test.each<[string, Partial<AppConfiguration>, string | undefined, object]>([
  ['an agent with a licence, in the agency’s colour', {}, 'REN 1', {name: 'Ann', color: '#123456', lister: {id: 'ann'}}],
  ['one without, in none', {}, undefined, {name: 'Ann', color: undefined}],
  ['the agency, where the market names it', {showsAgencyNameInAgencyBranding: true}, 'REN 1', {name: 'Acme Sdn. Bhd.'}],
  [
    'everybody in their agency’s colour, where licences don’t matter',
    {respectsOrganisationBrandingByListerLicenseIdPresence: false},
    undefined,
    {color: '#123456'},
  ],
  ['nobody to press, where the strip leads to the home', {couldPresentListerProfile: false}, 'REN 1', {name: 'Ann', lister: undefined}],
])('the strip above a home shows %s', (_, changes, license, brand) => {
  tryConfiguration(changes)
  const shown = brandOf({id: '1', tier: 3, listers: [{id: 'ann', name: 'Ann', license}], organisations: [agency]})
  expect({color: undefined, ...shown}).toMatchObject(brand)
  tryConfiguration()
})
