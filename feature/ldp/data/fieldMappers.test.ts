/*
 * Checks by a table when affordability is offered, and how a unit's features become a list.
 */
import type {BuildProfile} from '@/core/config/BuildProfile'
import {getAffordabilityIsAvailable, mapAmenities} from './fieldMappers'

// The first two rows show that a price counts alike as a number or as text. Each later row spoils
// one condition only, so a failure points to a single rule.
test.each<[BuildProfile, object, boolean]>([
  ['my', {priceMin: 500_000}, true],
  ['sg', {priceMin: '500000'}, true],
  ['th', {priceMin: 500_000}, false],
  ['kvt', {priceMin: 500_000}, false],
  ['sg', {priceMin: '0'}, false],
  ['sg', {priceMin: 'on request'}, false],
  ['sg', {priceMin: 500_000, isRent: true}, false],
  ['sg', {priceMin: 500_000, isAuction: true}, false],
  ['sg', {priceMin: 500_000, isCommercial: true}, false],
])('%s: whether one can afford %p is answered: %s', (profile, offer, isAvailable) => {
  expect(getAffordabilityIsAvailable(offer, profile)).toBe(isAvailable)
})

test('features that have a code are listed by name, in one way of writing', () => {
  // The pool stands before the balcony here, so the expected list proves the sorting too. The
  // empty code is what drops the nameless one.
  const features = [
    {code: 'POOL', description: 'POOL VIEW'},
    {code: '', description: 'Nameless'},
    {code: 'BALC', description: 'balcony'},
  ]
  expect(mapAmenities(features, false)).toEqual([
    {code: 'BALC', description: 'Balcony'},
    {code: 'POOL', description: 'Pool view'},
  ])
  expect(mapAmenities(features, true)).toEqual([])
})
