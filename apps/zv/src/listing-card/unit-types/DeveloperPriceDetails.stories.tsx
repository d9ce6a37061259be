/*
 * Shows the row of unit types in its two forms, one with a choice among all types and one with the
 * rest beside a card.
 */
import {use, useState} from 'react'
import {sampleListings} from '../sampleListings'
import {cardTexts} from '../texts/cardTexts'
import {DeveloperPriceDetails} from './DeveloperPriceDetails'

function Choice() {
  use(cardTexts.load())
  // Starts at the second type, so the row has to scroll at once. As all types are shown, the index
  // given to `select` is also the position in the row.
  const [selectedIndex, select] = useState(1)
  const listing = use(sampleListings()).project
  return <DeveloperPriceDetails includeFullDetails id="price-section" onItemPress={select} {...{listing, selectedIndex}} />
}

function Others() {
  use(cardTexts.load())
  return <DeveloperPriceDetails listing={use(sampleListings()).project} onItemPress={() => {}} />
}

export const stories = [
  {title: 'One of the types is chosen', render: () => <Choice />},
  {title: 'The others, on a card', render: () => <Others />},
]
