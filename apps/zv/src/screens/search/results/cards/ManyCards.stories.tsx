/*
 * Measures what drawing result cards costs, as a story with one button. A press stores the current
 * time, which makes the component draw 300 cards; a layout effect then divides the time gone by
 * and logs it.
 */
import {use, useLayoutEffect, useState} from 'react'
import {Button, View} from 'react-native'
import {sampleListings} from '@zv/listing-card/sampleListings'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'
import {SRPCardV2} from './SRPCardV2'

const COUNT = 300
const results = {isWalkingDistanceAvailable: true, viewableListingIds: [] as number[]} as SearchResultsViewModel

/** What a card costs: as many as a long search has, drawn at once. The console tells. */
function ManyCards() {
  use(cardTexts.load())
  const homes = Object.values(use(sampleListings()))
  const [start, setStart] = useState<number>()
  // Runs once React has committed the cards, so the figure holds rendering and commit but not
  // pictures that load later. 1500 ms would log 5.00 ms.
  useLayoutEffect(() => {
    if (start) console.info(`${((performance.now() - start) / COUNT).toFixed(2)} ms for each card`)
  }, [start])
  // Samples repeat: with 8 of them, row 9 shows the second. The row as listId keeps the keys
  // unique.
  return (
    <View style={{marginHorizontal: -16, gap: 16}}>
      <Button title={`Draw ${COUNT} cards`} onPress={() => setStart(performance.now())} />
      {start
        ? Array.from({length: COUNT}, (_, row) => ({...homes[row % homes.length], listId: String(row)})).map(item => (
            <SRPCardV2 key={item.listId} item={item} viewModel={results} onItemPress={() => {}} />
          ))
        : null}
    </View>
  )
}

export const stories = [{title: 'Many cards at once', render: () => <ManyCards />}]
