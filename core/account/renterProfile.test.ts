import {getCompletionPercentage} from './getCompletionPercentage'
import {isRenterProfileEmpty, type RenterProfile} from './isRenterProfileEmpty'
import {shouldIncludeRenterProfile} from './shouldIncludeRenterProfile'

const half = {budgetMin: '2000', moveInDate: '2026-01-05', leaseTerm: '1 year', occupation: 'Nurse', furnishingPreference: 'fully'}
const whole = {...half, occupantAdults: '2', hasPets: false, typeOfPass: 'EP', tenantType: 'Couple'}

test.each<[RenterProfile | undefined, boolean, number]>([
  [undefined, true, 0],
  [{budgetMin: null, leaseTerm: '', occupantAdults: 0, occupantChildren: '0'}, true, 0],
  [{occupantAdults: '2', budgetMin: null}, false, 11],
  [{hasPets: false}, false, 11],
  [{messageFromEnquirer: 'Hello'}, false, 0],
  [half, false, 56],
  [whole, false, 100],
])('of %j nothing is told: %p; told are %d %%', (profile, isEmpty, percentage) => {
  expect(isRenterProfileEmpty(profile)).toBe(isEmpty)
  expect(getCompletionPercentage(profile)).toBe(percentage)
})

const renter = {isLoggedIn: true, isAgentUser: false, userProfile: {shareProfile: true, renting: half as RenterProfile}}

test.each([
  ['a renter', {}, {}, true],
  ['a buyer', {}, {isRent: false}, false],
  ['a company’s tenant', {}, {isCorporateListing: true}, false],
  ['an agent', {isAgentUser: true}, {}, false],
  ['somebody who keeps it', {userProfile: {shareProfile: false, renting: half}}, {}, false],
  ['somebody who told nothing', {userProfile: {shareProfile: true}}, {}, false],
])('the preferences of %s go along: %p %p %p', (_, user, home, goAlong) => {
  expect(shouldIncludeRenterProfile({user: {...renter, ...user}, listing: {isRent: true, ...home}})).toBe(goAlong)
})
