/*
 * Shows saved places as cards and as rows, each in the same four states of their travel data, so
 * that the two layouts can be compared.
 */
import {use} from 'react'
import {View} from 'react-native'
import type {SavedPoi, Transit} from '@/core/places/Poi'
import {nearbyTexts} from '../texts/nearbyTexts'
import {SavedLocationCardItem} from './SavedLocationCardItem'
import {SavedLocationItem} from './SavedLocationItem'

/**
 * In turn: every figure known; a car without a distance, shown as '-', and no train at all; still
 * loading, which wins over the empty `transit`; and entries without figures, which bring up the
 * notice with the retry.
 */
const ways: [Transit, isCommuteLoading: boolean][] = [
  [
    {
      car: {travelTime: 1920, travelDistance: 16200},
      train: {travelTime: 2700, travelDistance: 16800},
      foot: {travelTime: 12000, travelDistance: 1000},
    },
    false,
  ],
  [{car: {travelTime: 1920}, foot: {travelTime: 600, travelDistance: 800}}, false],
  [{}, true],
  [{car: {}, foot: {}, train: {}}, false],
]

const placeWith = (transit: Transit): SavedPoi => ({
  id: 'p',
  placeId: 'p',
  name: 'Work',
  address: '1 Raffles Place #05-01, Singapore',
  latitude: 1.28,
  longitude: 103.85,
  category: 'saved_places',
  transit,
})

function All({Item}: {Item: typeof SavedLocationItem | typeof SavedLocationCardItem}) {
  // Suspends until the texts have loaded, so the items below are not rendered without them.
  use(nearbyTexts.load())
  return (
    <View style={{gap: 12}}>
      {ways.map(([transit, isCommuteLoading], index) => (
        <Item
          key={index}
          poi={placeWith(transit)}
          index={index}
          isCommuteLoading={isCommuteLoading}
          onPress={() => {}}
          onOverflowPress={() => {}}
          onRefetchCommute={() => {}}
        />
      ))}
    </View>
  )
}

export const stories = [
  {title: 'Cards', render: () => <All Item={SavedLocationCardItem} />},
  {title: 'Rows', render: () => <All Item={SavedLocationItem} />},
]
