import type {Listing} from '../Listing'
import {showsSRPLead} from './brandOf'

const agent = {listers: [{id: 'ann', name: 'Ann'}]}
const developer = {prices: [{type: 'new' as const}], organisations: [{id: 'acme', name: 'Acme'}]}

test.each<[boolean, string, Partial<Listing>]>([
  [true, 'an advert without a strip', {tier: 1, ...agent}],
  [false, 'one whose strip leads to the agent', {tier: 3, ...agent}],
  [true, 'a project, whose strip leads to its page', {tier: 4, ...developer}],
  [true, 'a home of an agency without an agent', {tier: 3, organisations: developer.organisations}],
  [false, 'a home that nobody answers for', {tier: 1}],
])('a button to get in touch: %s for %s', (isShown, _, facts) => expect(showsSRPLead({id: '1', ...facts})).toBe(isShown))
